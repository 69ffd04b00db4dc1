#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/Particles.h"
#include "engine/Ui/Plate.h"
#include "game/Currencies/Reward.h"
#include "game/UIElements/Animations/TurningCard.h"

/// One of the four cards of a card game. Its position in the template is that on the table; it enters and leaves below
/// the page.
class LuckyHandCard : public TurningCard {
    COMPONENT(LuckyHandCard, TurningCard, _backs, _accent, _backImage, _prize, _rewardImage, _cornerImages, _rewardText,
              _times, _timesTexts, _fail, _border, _glowImage, _sparks, _button, _animationDuration, _openCardScale,
              _winCardAudioClip, _failCardAudioClip, _cardDrawAudioClip)

public:
    static constexpr float DimmedAlpha = 0.72f;
    static constexpr float MissedAlpha = 0.42f;

    Event<> OnClick;

    /// Puts the card below the page, with the back of this level.
    void Prepare(int level, bool isOpen = false);
    /// A reward with an amount of 0 is the empty card. A multiplier is shown in place of the reward.
    void SetFace(Reward reward, int multiplier = 0);
    void FadeIn(double delay, std::function<void()> onComplete = {});
    void FadeOut(double delay);
    /// Turns the card that the player has chosen.
    void Open(std::function<void()> onComplete);
    /// Turns a card that wasn't chosen.
    void Reveal();
    void Dim(float alpha);
    /// The picture of its reward; null for a multiplier and the empty card.
    const Image* Prize() const;

protected:
    void OnCreate() override;

private:
    void Celebrate();
    CanvasGroup& Group() const;

    std::vector<SpriteRef> _backs;  ///< one sprite for each level
    Color _accent = Color::White;   ///< colour of the border and glow of a prize
    Ref<Image> _backImage;
    Ref<Object> _prize;
    Ref<Image> _rewardImage;
    std::vector<Ref<Image>> _cornerImages;
    Ref<Label> _rewardText;
    Ref<Object> _times;
    std::vector<Ref<Label>> _timesTexts;
    Ref<Object> _fail;
    Ref<Plate> _border;
    Ref<Image> _glowImage;
    Ref<Particles> _sparks;
    Ref<Button> _button;
    double _animationDuration = 0.36;
    float _openCardScale = 1.1f;
    ClipPtr _winCardAudioClip;
    ClipPtr _failCardAudioClip;
    ClipPtr _cardDrawAudioClip;

    Vec2 _tablePosition;
    bool _isFail = false;
};

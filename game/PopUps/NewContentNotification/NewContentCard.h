/*
 * Declares the tappable rows of the popup about new content: a shared base holds the message, the
 * label and the button, and two derived rows cover characters and languages. The popup creates a
 * row, calls the derived SetData and listens to OnClick, while each derived class decides in
 * OnButtonClick what a tap does.
 */
#pragma once

#include "engine/Ui/Button.h"

class CharacterInfo;
class CharacterNameField;
class CharacterTypeBackground;
class LoadableIcon;
class TextLocalizer;

enum class NewContentType { Character = 0, Chapter = 1, Language = 2 };

/// A row of the popup about new content. A tap closes the popup and opens what the row is about.
class NewContentCard : public Component {
    COMPONENT(NewContentCard, Component, _messageText, _newLabel, _button)

public:
    Event<> OnClick;

protected:
    void OnStart() override;
    void SetData(NewContentType type, std::string_view messageKey);
    virtual void OnButtonClick() = 0;

private:
    Ref<TextLocalizer> _messageText;
    Ref<Object> _newLabel;
    Ref<Button> _button;
};

class NewCharacterContentCard : public NewContentCard {
    COMPONENT(NewCharacterContentCard, NewContentCard, _characterIcon, _nameField, _characterType)

public:
    // Hides the base's SetData, which takes a message key instead. The type tells a new character
    // from a new chapter, since both use this card.
    void SetData(CharacterInfo& character, NewContentType type);

protected:
    void OnButtonClick() override;

private:
    Ref<LoadableIcon> _characterIcon;
    Ref<CharacterNameField> _nameField;
    Ref<CharacterTypeBackground> _characterType;
    Ref<CharacterInfo> _characterInfo;
};

class NewLanguageContentCard : public NewContentCard {
    COMPONENT(NewLanguageContentCard, NewContentCard)

public:
    void SetData() { Super::SetData(NewContentType::Language, "new_content_language"); }

protected:
    void OnButtonClick() override;
};

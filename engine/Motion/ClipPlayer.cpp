/*
 * Reads named clips from an XML file and plays one at a time, setting the position, scale or
 * rotation of objects. OnCreate fills the list of clips and enters the first one; after that
 * OnUpdate takes a waiting trigger, advances the time, sets the tracks and raises the calls that
 * the time has passed. SetTrigger only leaves a name for the next update, so a handler of OnCall
 * can ask for another clip without disturbing the one being worked through.
 */
#include "engine/Motion/ClipPlayer.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Log.h"
#include "engine/Scene/Xml.h"

#include <fmt/format.h>
#include <map>

REGISTER_COMPONENT(ClipPlayer)

using Setter = void (*)(Object& object, float value);

// The setters for x and y read the other coordinate at the moment they run, so one track for each
// can move the same object.
static const std::map<std::string, Setter, std::less<>>& Properties() {
    static const std::map<std::string, Setter, std::less<>> properties{
        {"x", [](Object& object, float x) { object.Place().SetPosition({x, object.Place().Position().Y}); }},
        {"y", [](Object& object, float y) { object.Place().SetPosition({object.Place().Position().X, y}); }},
        {"scale", [](Object& object, float scale) { object.Place().SetScale(scale); }},
        {"rotation", [](Object& object, float degrees) { object.Place().SetRotation(degrees); }}};
    return properties;
}

void ClipPlayer::OnCreate() {
    Read();
    if (!_first.empty()) Enter(_first);
}

void ClipPlayer::Read() {
    const XmlFile file(Resources::ReadText(_clips + ".xml"), _clips + ".xml");
    const auto readTrack = [&](const pugi::xml_node& node) {
        Track track;
        const std::string_view target = node.attribute("target").value();
        track.Target = target.empty() ? &GetObject() : GetObject().FindChild(target);
        if (!track.Target) throw Error(fmt::format("there is no \"{}\" below \"{}\"", target, GetName()));
        const auto property = Properties().find(node.attribute("property").value());
        if (property == Properties().end())
            FieldHelp::Expected("a property that can move", node.attribute("property").value());
        track.Set = property->second;
        // Without this attribute the track keeps the default curve, OutQuad.
        if (node.attribute("ease")) {
            struct : FieldContext {
                void ResolveLater(std::string_view, const ClassInfo&, std::function<void(Referable*)>) override {}
            } nothing;
            FieldForm<Ease>::Read(node.attribute("ease").value(), track.Curve, nothing);
        }
        for (const std::string_view key : FieldHelp::Words(node.attribute("keys").value())) {
            const auto colon = key.find(':');
            if (colon == std::string_view::npos) FieldHelp::Expected("time:value", key);
            track.Keys.push_back({static_cast<float>(FieldHelp::ReadNumber(key.substr(0, colon))),
                                  static_cast<float>(FieldHelp::ReadNumber(key.substr(colon + 1)))});
        }
        if (track.Keys.empty()) throw Error("expected keys");
        return track;
    };

    for (const pugi::xml_node& node : file.Root().children("Clip")) {
        Clip clip;
        clip.Name = node.attribute("name").value();
        clip.Seconds = node.attribute("seconds").as_float();
        clip.IsLoop = node.attribute("loop").as_bool();
        for (const pugi::xml_node& part : node.children()) {
            // Caught for each part, so an error is reported with the node it came from, and a
            // track that failed isn't stored.
            try {
                if (std::string_view(part.name()) == "Track") clip.Tracks.push_back(readTrack(part));
                if (std::string_view(part.name()) == "Call")
                    clip.Calls.emplace_back(part.attribute("at").as_float(), part.attribute("name").value());
            } catch (const Error& error) {
                file.Complain(part, error.what());
            }
        }
        _known.push_back(std::move(clip));
    }
}

// Needs at least one key, which Read ensures, and keys in order of rising time. The curve runs
// anew between each two keys: with 0:0 and 0.4:1 and OutQuad, time 0.1 is part 0.25 and gives
// 0.4375.
float ClipPlayer::Track::At(float time) const {
    if (time <= Keys.front().X) return Keys.front().Y;
    for (std::size_t i = 1; i < Keys.size(); ++i) {
        // The key that is chosen lies after the time and the one before it doesn't, so the divisor
        // below is above zero even when two keys share a time.
        if (time >= Keys[i].X) continue;
        return Mix(Keys[i - 1].Y, Keys[i].Y, Curve((time - Keys[i - 1].X) / (Keys[i].X - Keys[i - 1].X)));
    }
    return Keys.back().Y;
}

const ClipPlayer::Clip* ClipPlayer::Find(std::string_view name) const {
    for (const Clip& clip : _known)
        if (clip.Name == name) return &clip;
    return nullptr;
}

void ClipPlayer::SetTrigger(std::string_view name) {
    if (!Find(name)) {
        Log::Error("Motion", "\"{}\" has no clip \"{}\"", GetName(), name);
        return;
    }
    _trigger = name;
}

void ClipPlayer::Enter(const std::string& name) {
    _current = name;
    _time = 0;
    _hasPlayed = false;
    MoveTo(0);
}

void ClipPlayer::MoveTo(float time) {
    const Clip* clip = Find(_current);
    if (!clip) return;
    // Read stores no track without a target, so an empty one here has lost its object since.
    for (const Track& track : clip->Tracks)
        if (track.Target) track.Set(*track.Target, track.At(time));
}

void ClipPlayer::OnUpdate() {
    if (!_trigger.empty()) Enter(std::exchange(_trigger, ""));
    const float seconds = static_cast<float>(Clock::FrameSeconds()) * _speed;
    const Clip* clip = Find(_current);
    // A finished clip that doesn't loop rests here until Enter clears the flag.
    if (!clip || (_hasPlayed && !clip->IsLoop)) return;

    Alarm::StayAwake();
    const float before = _time;
    _time += seconds;
    const bool isThrough = _time >= clip->Seconds;
    MoveTo(std::min(_time, clip->Seconds));
    // A call exactly at the new time waits for the next frame, where it equals `before`. At the
    // end of the clip there may be no such frame, so the end itself is included.
    for (const auto& [at, name] : clip->Calls)
        if (at >= before && (at < _time || (isThrough && at <= clip->Seconds))) OnCall(name);
    if (!isThrough) return;

    _hasPlayed = true;
    // Keeps the excess, so loops don't drift: 2.5 in a clip of 2.4 seconds goes on at 0.1.
    if (clip->IsLoop && clip->Seconds > 0) _time = std::fmod(_time, clip->Seconds);
}

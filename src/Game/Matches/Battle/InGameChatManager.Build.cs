/*
 * Lays out the panel from which a player sends faces, emotes, messages, and the wish for a rematch
 * or a chat. Build fills the manager's button fields as it goes, and the buttons call back into
 * it: faces and emotes through OnEmotionClick, which starts the cooldown, messages straight
 * through SendMessageWithCode. The panel stays hidden until ToggleControlPanel shows it.
 */
namespace Torvane;

public sealed partial class InGameChatManager
{
    const float Wide = 440;

    /// <summary>Hangs below the own panel.</summary>
    public static Image Build(InGameChatManager chat, bool isTeam) => new Image("ui/glass", Wide, isTeam ? 262 : 338)
    {
        new Column(10)
        {
            // In a team the row of wishes at the end is hidden, and the glass is 76 lower to
            // match.
            Faces(chat),
            Emotes(chat),
            new Grid(new(132, 46), 8, 3)
            {
                Word(chat, 0), Word(chat, 1), Word(chat, 2), Word(chat, 7), Word(chat, 8), Word(chat, 9).Out(out chat.btnRevive),
            },
            new Row(8)
            {
                new SmallButton(Text("pvp_button_replay"), chat.RegisterReplay, 202, "gold", "refresh", 56) { Mark(out chat.replayNoti) }
                    .Out(out chat.replayAfterMatchButton),
                new SmallButton(Text("txt_chat_registed"), chat.RegisterGoChat, 202, null, "chat", 56) { Mark(out chat.goChatNoti) }
                    .Out(out chat.goChatAfterMatchButton),
            }.Hidden(isTeam),
        },
        Setting(chat).Pin(1, 1).At(-4, 44),
    }.Hidden().Out(out chat.controlPanel);

    static Row Faces(InGameChatManager chat)
    {
        var row = new Row(10);
        chat.emotionButtons = [.. Enumerable.Range(1, ChatMood.Emotions).Select(code => Face(ChatMood.PictureOf(code - 1), () => chat.OnEmotionClick(code)))];
        foreach (var button in chat.emotionButtons)
            row.Add(button);
        return row;
    }

    /// <summary>Whether faces and greetings are shown at all.</summary>
    static Toggle Setting(InGameChatManager chat)
    {
        chat.chatSetting = new(46, 46, ChatMood.ShowsAll, static isOn => ChatMood.ShowsAll = isOn)
        {
            new Icon("eye", 38, Ink.Dim.Fade(0.5f)), new Icon("eye", 38, Ink.Cyan).Out(out Icon on),
        };
        // The bright eye is known once the initializer has run, so it is registered here and its
        // first state set by hand.
        chat.chatSetting.Mark = on.Host;
        on.Host.SetActive(chat.chatSetting.IsOn);
        return chat.chatSetting;
    }

    /// <summary>Those that the player has chosen from his own.</summary>
    static Row Emotes(InGameChatManager chat)
    {
        var row = new Row(8);
        // Slots with a negative number are left out; emote 0 is sent as code 1001.
        foreach (var emote in Enumerable.Range(0, UIEmoteCollection.Slots).Select(ItemManager.GetEmoteSelect).Where(static emote => emote >= 0))
            row.Add(Face(ChatMood.PictureOf(emote), () => chat.OnEmotionClick(ChatMood.FirstEmote + emote), 62));
        return row.Transform.Count == 0 ? row.Hidden() : row;
    }

    static Button Face(Picture picture, Action click, float size = 72) => new(size, size, click) { new Image(picture, size - 2, size - 2) };

    static SmallButton Word(InGameChatManager chat, int message)
    {
        // Message 0 goes out as code 6. The text comes from a throwaway bubble whose sender counts
        // as alive, so in a match with teams message 9 reads msg_revive_coming until SetRevive
        // changes it.
        var button = new SmallButton(new ChatMood().TextOf(message), () => chat.SendMessageWithCode(ChatMood.Emotions + 1 + message), 132, "dark", null, 46);
        chat.moodMsgButtons = [.. chat.moodMsgButtons, button];
        return button;
    }

    /// <summary>
    /// TakeWish shows it when the other side has asked and the player has not.
    /// </summary>
    static Badge Mark(out SceneObject mark) => new Badge(-1).Pin(1, 1).At(4, 6).Hidden().Out(out mark);
}

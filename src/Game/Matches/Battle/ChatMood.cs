/*
 * Turns a chat code into a speech bubble on a player's panel. Codes 1 to 5 are faces, 6 to 15
 * messages, and from 1001 on emotes. ShowMessage sorts them, and hides the bubble for a code that
 * fits none, such as the -1 that follows what was said. Faces and emotes index the same list of
 * sprites.
 */
namespace Torvane;

/// <summary>A speech bubble of a match: a face, an emote, or a few words.</summary>
public sealed class ChatMood : Component
{
    /// <summary>Codes from 1: the faces, then the messages. Emotes begin far behind them.</summary>
    public const int Emotions = 5, Messages = 10, FirstEmote = 1001;

    /// <summary>
    /// Messages below 3 are silenced by the ShowsAll setting, as faces and emotes are; from 3 on
    /// they appear regardless.
    /// </summary>
    const int QuietMessages = 3, ReviveMessage = 9;

    /// <summary>Some of the messages.</summary>
    public const int GoodLuck = Emotions + 1, WellPlayed = Emotions + 3, Wow = Emotions + 8, Thanks = Emotions + 9, Oops = Emotions + 10;

    /// <summary>A team's message about the one who has fallen.</summary>
    public const int RevivePlease = Emotions + 1 + ReviveMessage;

    /// <summary>
    /// The place in this list is the message number. The wishes for a rematch and a chat start at 3
    /// and 5 and take the next entry when both sides agree, so these pairs have to stay together.
    /// </summary>
    static readonly string[] keys =
    [
        "msg_good_luck", "msg_my_bad", "msg_well_played", "txt_replay_registerd", "txt_replay_accept", "txt_chat_registed", "txt_chat_accept",
    ];

    public SceneObject background;
    public Label message;
    public Image emotion;

    /// <summary>Its owner has fallen; in a team his mate may bring him back.</summary>
    public Func<bool> isSenderDead = static () => false;

    internal static bool ShowsAll
    {
        get => WKEncryptedData.GetInt("chatSetting", 1) != 0;
        set => WKEncryptedData.SetInt("chatSetting", value ? 1 : 0);
    }

    public static Image Build(ChatMood mood, bool isMine) => new Image("ui/glass", 200, 84)
    {
        mood,
        new Label("", 23, width: 184, height: 66, wrap: true) { Outline = 2 }.Out(out mood.message),
        new Image(PictureOf(0), 92, 92).Out(out mood.emotion),
    }.Pin(isMine ? 0 : 1, 0).At(0, -92).Hidden();

    public void ShowMessage(int chatCode, bool isMine)
    {
        // Code 8 gives 8 - 5 - 1 = 2, well played. A face or emote leaves -1 here, which also
        // keeps it below QuietMessages.
        var text = chatCode > Emotions && chatCode <= Emotions + Messages ? chatCode - Emotions - 1 : -1;
        var face = chatCode is >= 1 and <= Emotions ? chatCode - 1 : chatCode - FirstEmote;
        var hasFace = text < 0 && chatCode > 0 && face >= 0 && face < ItemManager.emotionSprites.Length;
        var isShown = chatCode > 0 && (text >= QuietMessages || ShowsAll) && (text >= 0 || hasFace);
        Host.SetActive(isShown);
        if (!isShown)
            return;
        Get<Image>().Tint = Color.White.Fade(text >= 0 ? 1 : 0);
        message.Host.SetActive(text >= 0);
        emotion.Host.SetActive(hasFace);
        if (text >= 0)
            message.Text = TextOf(text);
        else
            emotion.Picture = PictureOf(face);
        Transform.LocalScale = new(0.6f);
        Transform.ScaleTo(1, 0.25f).With(Ease.OutBack);
    }

    /// <summary>
    /// Message 9 is about a revival in a match with teams; elsewhere it falls through to the last
    /// line.
    /// </summary>
    public string TextOf(int message) => message switch
    {
        < 7 => Text(keys[message]),
        7 => Text("msg_wow"),
        8 => Text("msg_thanks"),
        ReviveMessage when GameManager.Instance is { Mode.HasTeams: true } => Text(isSenderDead() ? "msg_revive_please" : "msg_revive_coming"),
        _ => Text("msg_oops"),
    };

    /// <summary>
    /// An index outside the list gives the chat icon instead of failing.
    /// </summary>
    public static Picture PictureOf(int emote) =>
        ItemManager.emotionSprites.ElementAtOrDefault(emote) is { } name ? Atlas.Load("emoji/" + name) : Atlas.Load("ui/icons/chat");
}

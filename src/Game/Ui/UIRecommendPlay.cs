namespace Torvane;

/// <summary>What <see cref="UIRecommendPlay"/> invites to.</summary>
public enum TypeRecommendPlay { Multi, Tournament, BossWorld, Event, Clan }

/// <summary>Invites the player to a mode that he has reached and never seen, once for each.</summary>
public partial class UIRecommendPlay : SingletonPopup<UIRecommendPlay>
{
    const int FromBossWorld = 12, FromClan = 21;

    public Icon picture;
    public Label txtTitle;
    public Button btnYes, btnNo;
    public TypeRecommendPlay typeShow;

    /// <summary>In the order of <see cref="TypeRecommendPlay"/>. The scene says whether the mode is there at all.</summary>
    static readonly (string Name, string Icon, string Key, string Scene, int FromLevel, Action Go)[] modes =
    [
        ("btn_multiplayer", "swords", GAMESTATE.FIRST_PLAY_PVP, "EndLessChose", GAMESTATE.LEVEL_PVP_UNLOCK, static () => HomeController.Instance.ClickMultiplayer()),
        ("title_tournament", "trophy", GAMESTATE.FIRST_PLAY_TOURNAMENT, "Tournament", UIChooseLevel.TournamentAfter + 1, static () => WaitScene.LoadScene("Tournament")),
        ("btn_bossworld", "skull", GAMESTATE.FIRST_PLAY_BOSSWORLD, "BossWorldLoopy", FromBossWorld, BossWorldHomeController.AddActionBtn),
        ("btn_big_event", "planet", GAMESTATE.FIRST_PLAY_EVENT, "Event", EventController.FirstLevel, static () => HomeController.Instance.ClickGoBigEvent()),
        ("btn_clan", "clan", GAMESTATE.FIRST_PLAY_CLAN, "ClanHome", FromClan, HomeController.EnterClan),
    ];

    /// <summary>To the first one, if there is any. It comes up unasked, so it takes its turn with the offers: one a day.</summary>
    public static void Invite()
    {
        var next = Array.FindIndex(modes, static mode => Built.Screen(mode.Scene) && ItemManager.PlayerLevel >= mode.FromLevel && WKEncryptedData.GetInt(mode.Key) == 0
            && (mode.Key != GAMESTATE.FIRST_PLAY_BOSSWORLD || BossWorldHomeController.CanFight) && (mode.Key != GAMESTATE.FIRST_PLAY_EVENT || TimeEvent.status == 2));
        if (next >= 0 && ItemManager.CheckShowPopupInapp())
            Show((TypeRecommendPlay)next);
    }

    public static void Show(TypeRecommendPlay typeShow)
    {
        var (name, icon, key, _, _, _) = modes[(int)typeShow];
        var ui = Instance;
        ui.typeShow = typeShow;
        ui.txtTitle.Text = Text("msg_lets_try_play", Text(name));
        ui.picture.Set(icon);
        WKEncryptedData.SetInt(key, 1);
        ui.Open();
    }

    public void ClickYes() => Hide(modes[(int)typeShow].Go);

    public void ClickNo() => Hide();

    protected override Element Build() => new PopupFrame("", 560, 500, ClickNo)
    {
        new Rays(480).At(0, 46),
        new Icon("swords", 190).At(0, 46).Out(out picture),
        new Row(20)
        {
            new SideButton(Text("btn_later"), ClickNo, 220, 96).Out(out btnNo),
            new MainButton(Text("btn_play"), ClickYes, 240, 96).Out(out btnYes),
        }.At(0, -152),
    }.Out(out txtTitle);
}

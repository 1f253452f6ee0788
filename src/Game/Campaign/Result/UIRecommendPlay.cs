namespace Torvane;

/// <summary>What <see cref="UIRecommendPlay"/> invites to.</summary>
public enum TypeRecommendPlay { Multi, Tournament, BossWorld, Event, Clan }

/// <summary>Invites the player to a mode that he has reached and never seen, once for each.</summary>
public partial class UIRecommendPlay : SingletonPopup<UIRecommendPlay>
{
    const int FromBossWorld = 12, FromClan = 21;

    public Icon picture;
    public Label txtTitle, txtAbout;
    public Button btnYes, btnNo;
    public TypeRecommendPlay typeShow;

    /// <summary>Nobody has asked for it: who only wants to go on is not led into another mode, where a battle may cost gold.</summary>
    internal override Button EnterButton => btnNo;

    internal override Action TabAction => ClickYes;

    /// <summary>In the order of <see cref="TypeRecommendPlay"/>.</summary>
    static readonly (string Name, string About, string Icon, string Key, int FromLevel, Action Go)[] modes =
    [
        ("btn_multiplayer", "txt_duel_about", "swords", GAMESTATE.FIRST_PLAY_PVP, GAMESTATE.LEVEL_PVP_UNLOCK,
            static () => HomeController.Instance.ClickMultiplayer()),
        ("title_tournament", "txt_tournament_about", "crown", GAMESTATE.FIRST_PLAY_TOURNAMENT, UIChooseLevel.TournamentAfter + 1,
            TournamentManager.Enter),
        ("btn_bossworld", "txt_bossworld_about", "skull", GAMESTATE.FIRST_PLAY_BOSSWORLD, FromBossWorld, BossWorldHomeController.AddActionBtn),
        ("btn_big_event", "txt_big_event_about", "planet", GAMESTATE.FIRST_PLAY_EVENT, EventController.FirstLevel,
            static () => HomeController.Instance.ClickGoBigEvent()),
        ("btn_clan", "txt_clan_about", "clan", GAMESTATE.FIRST_PLAY_CLAN, FromClan, static () => HomeController.Instance.ClickClan()),
    ];

    /// <summary>To the first one, if there is any. It comes up unasked, so it takes its turn with the offers: one a day.</summary>
    public static void Invite(Action otherwise)
    {
        var home = HomeController.Instance;
        var first = ItemManager.IsOfferAllowed() ? First(isTourOn: true) : null;
        if (first is TypeRecommendPlay.Tournament) // between two tours, or without a network, there is nothing to fly
            TournamentHandler.LoadCurrentScate(isRead => Go(First(isRead && TournamentHandler.State == EventState.OnGoing)));
        else
            Go(first);

        void Go(TypeRecommendPlay? invited)
        {
            if (!home.Alive() || !home.MayComeUp)
                return;
            // What has a door on the home screen is shown there.
            if (invited is not { } mode || !ItemManager.CheckShowPopupInapp())
                otherwise();
            else if (mode is TypeRecommendPlay.Multi)
                home.Introduce(TutorialMode.Multiplayer);
            else if (mode is TypeRecommendPlay.Clan)
                home.Introduce(TutorialMode.Clan);
            else
                home.ComeUp(() => Show(mode));
        }
    }

    static TypeRecommendPlay? First(bool isTourOn)
    {
        var first = Array.FindIndex(modes, mode => ItemManager.PlayerLevel >= mode.FromLevel && WKEncryptedData.GetInt(mode.Key) == 0
            && (mode.Key != GAMESTATE.FIRST_PLAY_TOURNAMENT || isTourOn)
            && (mode.Key != GAMESTATE.FIRST_PLAY_PVP || !UIMultiplayer.IsKnown)
            && (mode.Key != GAMESTATE.FIRST_PLAY_CLAN || WKEncryptedData.GetString("ClanName") == "") // which he has opened
            && (mode.Key != GAMESTATE.FIRST_PLAY_BOSSWORLD || BossWorldHomeController.CanFight)
            && (mode.Key != GAMESTATE.FIRST_PLAY_EVENT || TimeEvent.status == 2));
        return first < 0 ? null : (TypeRecommendPlay)first;
    }

    public static void Show(TypeRecommendPlay typeShow)
    {
        var (name, about, icon, key, _, _) = modes[(int)typeShow];
        var ui = Instance;
        ui.typeShow = typeShow;
        ui.txtTitle.Text = Text("msg_lets_try_play", Text(name));
        ui.txtAbout.Text = Text(about);
        ui.picture.Set(icon);
        WKEncryptedData.SetInt(key, 1);
        ui.Open();
    }

    public void ClickYes() => Hide(modes[(int)typeShow].Go);

    public void ClickNo() => Hide();

    protected override Element Build() => new PopupFrame("", 560, 560, ClickNo)
    {
        new Rays(480).At(0, 92),
        new Icon("swords", 190).At(0, 92).Out(out picture),
        new Label("", 27, Ink.Ice, 490, 84, wrap: true).At(0, -70).Out(out txtAbout),
        new Row(20)
        {
            new SideButton(Text("btn_later"), ClickNo, 220, 96).Out(out btnNo),
            new MainButton(Text("btn_play"), ClickYes, 240, 96).Out(out btnYes),
        }.At(0, -180),
    }.Out(out txtTitle);
}

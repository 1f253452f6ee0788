namespace Torvane;

/// <summary>Before a flight to a planet: what each stage gives, which ships may fly there, and how long a wave may last.</summary>
public sealed class UiCustomDailyChallegen : SingletonPopup<UiCustomDailyChallegen>
{
    const string Mode = "DailyChalegen", Turn = "planet", VideoTurn = "planet-video";
    const int FreeShips = 3;
    const float Width = 660, Inner = 600, CellSize = 84;

    public Label txtTile;
    public BoosterPicker boosters;
    public PriceButton btnPlay;
    public SideButton btnVideo;

    static int planet;

    static ChallengePlanet World => ChallengePlanet.All[planet];

    /// <param name="number">The planet's, from 0.</param>
    public static void Show(int number)
    {
        if (!UIDailyChallenge.IsReached(number))
        {
            ToastManager.Show(Text("msg_require_level", ChallengePlanet.All[number].FromLevel));
            return;
        }
        planet = number;
        Instance.boosters.Restore(Mode);
        Instance.boosters.Refresh();
        Instance.Open();
    }

    /// <summary>Gives the turn of a flight back that the program did not survive.</summary>
    internal static void TakeTurnBack()
    {
        if (TurnInPlay.TakeBack(Turn) is { } flown)
            NewbieEventManager.SetPlayTurnDC(flown, -1);
        else if (TurnInPlay.TakeBack(VideoTurn) is { } watched)
            NewbieEventManager.SetVideoTurnDC(watched, -1);
    }

    public void ClickPlay()
    {
        if (!UIDailyChallenge.HasTurn(planet))
            return;
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
        {
            PopupBonusEnergy.Show(ItemManager.costEnergyCampaign);
            return;
        }
        if (!HasShip())
            return;
        Hide(() =>
        {
            ItemManager.SetPVPEnergy(-ItemManager.costEnergyCampaign);
            NewbieEventManager.SetPlayTurnDC(planet, 1);
            Fly(Turn, ItemManager.costEnergyCampaign);
        });
    }

    public void ClickVideo()
    {
        if (!UIDailyChallenge.HasVideoTurn(planet) || !HasShip())
            return;
        ItemManager.SetCountClickVideoReward();
        AnalysticManager.VideoPopupClick(PlacementName.DailyChallenge);
        RewardVideo.Play(PlacementName.DailyChallenge, FlyForVideo(planet));
    }

    protected override Element Build()
    {
        var rules = World.Rules;
        var rewards = new Row(10);
        for (var stage = 0; stage < rules.rewards.Length; stage++)
            rewards.Add(Reward(rules.rewards[stage], stage + 1, rules.rewards.Length));
        var ships = new Row(6);
        for (var ship = 1; ship <= rules.maxShip; ship++)
            ships.Add(new Icon("ship", ship == rules.startShip ? 92 : 58) { Picture = IconConfig.GetShipSkinSprite(ship, ItemManager.GetSkinActive(ship)) });
        btnPlay = new(Text("btn_play"), ClickPlay, 340, 116, "gold");
        btnPlay.Set("energy", ItemManager.costEnergyCampaign, EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign));
        btnPlay.Interactable = UIDailyChallenge.HasTurn(planet);
        btnVideo = new(Text("btn_play"), ClickVideo, 240, 116, "video") { Interactable = UIDailyChallenge.HasVideoTurn(planet) };
        return new PopupFrame(Text(World.Name), Width, 1040, OnCloseClick)
        {
            new Image(World.World.Picture(210)).At(0, 372),
            new Row(40)
            {
                new Row(10) { new Icon("clock", 40), new Label(Text("txt_seconds_a_wave", (int)rules.waveTime), 24, Ink.Ice) },
            }.At(0, 240),
            new SectionHeader(Text("txt_stage_rewards"), Inner).At(0, 194),
            rewards.At(0, 68),
            new SectionHeader(Text("txt_ships_allowed"), Inner).At(0, -66),
            ships.At(0, -124),
            new SectionHeader(Text("title_boosters"), Inner).At(0, -192),
            new BoosterPicker(88, 6).At(0, -266).Out(out boosters),
            new Row(16) { btnPlay, btnVideo }.At(0, -420),
        }.Out(out txtTile);
    }

    static Column Reward(Dictionary<DailyChallengeRewardType, int> gifts, int stage, int last)
    {
        var column = new Column(6, CellSize, 200, VerticalAlign.Top);
        column.Add(stage == last ? new Icon("trophy", 34) : new Label($"{stage}", 26, Ink.Gold, CellSize, 34));
        foreach (var (kind, amount) in gifts)
            column.Add(RewardLook.Cell(UiEndGameDailyChalenge.Look(kind), amount, CellSize));
        return column;
    }

    bool HasShip()
    {
        if (World.Rules.startShip <= FreeShips || ItemManager.OwnsShip(World.Rules.startShip))
            return true;
        DialogConfirm.Show(Text("msg_you_must_have_ship"), () => ClickUplockShip(World.Rules.startShip - 1), static () => { });
        return false;
    }

    /// <summary>To the ship in the hangar.</summary>
    /// <param name="index">Its place, from 0.</param>
    void ClickUplockShip(int index) => Hide(() =>
    {
        ItemManager.shipRecommend = index + 1;
        WaitScene.LoadScene("Upgrade");
    });

    IEnumerator<Wait> FlyForVideo(int to)
    {
        yield return Wait.Frame;
        AnalysticManager.VideoWatched(PlacementName.DailyChallenge);
        Hide(() =>
        {
            NewbieEventManager.SetVideoTurnDC(to, 1);
            planet = to;
            Fly(VideoTurn, 0);
        });
    }

    void Fly(string turn, int energy)
    {
        boosters.Record(Mode);
        BattleFare.Note(energy, 0, boosters.Take());
        TurnInPlay.Begin($"{turn} {planet}");
        ItemManager.typeChallenge = World.Type;
        ItemManager.startShip = World.Rules.startShip - 1;
        (ItemManager.DificultMode, ItemManager.totalReward, ItemManager.totalRewardGold, ItemManager.upb_dailyChallengeBT) = (0, 0, 0, "");
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.DailyChallenge, ClanConfig.instance.dccp);
        AnalysticManager.PlayDailyChallenge(World.Type);
        WaitScene.LoadScene("LoadingDailyChallenge");
    }
}

namespace Torvane;

/// <summary>Before a flight of the daily challenge: what each stage gives, which ships may fly there, how long a wave may last, and what comes along.</summary>
public abstract class ChallengePopup<T> : SingletonPopup<T> where T : ChallengePopup<T>, new()
{
    protected const float Inner = 600;
    const string Mode = "DailyChalegen";
    const int FreeShips = 3;
    const float Width = 660, CellSize = 84;

    public Label txtTile, txtBubble;
    public BoosterPicker boosters;
    public Row rewards;

    /// <summary>Where the popup leads to.</summary>
    internal static ChallengePlanet planet = ChallengePlanet.All[0];

    protected static DailyChallengeTypeConfig Rules => planet.Rules;

    protected virtual string Title => planet.Name;

    protected virtual Image Picture => planet.Portrait(190);

    /// <summary>The ship that begins, from 1.</summary>
    protected virtual int Ship => Rules.startShip;

    /// <summary>The next day has other planets and hunts, and their first prices.</summary>
    internal override bool IsOver => IsOfAnotherDay;

    /// <summary>What stands below the boosters.</summary>
    protected abstract Element Start();

    protected static bool Owns(int ship) => ship <= FreeShips || ItemManager.OwnsShip(ship);

    /// <summary>To the ship in the hangar.</summary>
    /// <param name="index">Its place, from 0.</param>
    public void ClickUplockShip(int index) => Hide(() =>
    {
        ItemManager.shipRecommend = index + 1;
        WaitScene.LoadScene("Upgrade");
    });

    protected void Prepare()
    {
        boosters.Restore(Mode);
        boosters.Refresh();
        Open();
    }

    /// <param name="difficulty">From 0.</param>
    protected void ShowTerms(int difficulty)
    {
        txtBubble.Text = Text(difficulty == 0 ? "txt_wave_bubble" : "txt_stage_bubble");
        while (rewards.Transform.Count > 0)
            rewards.Transform[0].Host.DestroyNow();
        foreach (var gifts in Rules.RewardsAt(difficulty))
            rewards.Add(Reward(gifts, rewards.Transform.Count + 1, Rules.rewards.Length));
    }

    protected override Element Build()
    {
        var ships = new Row(6);
        foreach (var ship in Enumerable.Range(Rules.minShip, Rules.maxShip - Rules.minShip + 1).Prepend(Ship).Distinct().Order())
            ships.Add(Look(ship));
        return new PopupFrame(Text(Title), Width, 1040, OnCloseClick)
        {
            Picture.At(0, 400),
            new Row(10) { new Icon("clock", 36), new Label(Text("txt_seconds_a_wave", (int)Rules.waveTime), 24, Ink.Ice) }.At(0, 298),
            new Label("", 21, Ink.Ice, Inner, 28).At(0, 271).Out(out txtBubble),
            new Label(Text("txt_carried_prize"), 21, Ink.Ice, Inner, 28).At(0, 246),
            new Label(Text(CarrierTrick.NameOf(planet.Type)), 23, Ink.Gold, Inner, 30).At(0, 218),
            new SectionHeader(Text("txt_stage_rewards"), Inner).At(0, 180),
            new Row(10).At(0, 54).Out(out rewards),
            new SectionHeader(Text("txt_ships_allowed"), Inner).At(0, -80),
            ships.At(0, -138),
            new SectionHeader(Text("title_boosters"), Inner).At(0, -206),
            new BoosterPicker(88, 6).At(0, -280).Out(out boosters),
            Start(),
        }.Out(out txtTile);
    }

    /// <summary>The battle begins.</summary>
    /// <param name="token">Under which its rewards are granted; without one the first of them makes it.</param>
    protected void Fly(int energy, int difficulty = 0, string token = "")
    {
        boosters.Record(Mode);
        Sortie.Renew();
        BattleFare.Pay(energy, units: boosters.Take());
        (ItemManager.typeChallenge, ItemManager.DificultMode, ItemManager.upb_dailyChallengeBT) = (planet.Type, difficulty, token);
        ItemManager.startShip = Ship - 1;
        AnalysticManager.PlayDailyChallenge(planet.Type);
        WaitScene.LoadScene("LoadingDailyChallenge");
    }

    static Column Reward(Dictionary<DailyChallengeRewardType, int> gifts, int stage, int last)
    {
        var column = new Column(6, CellSize, 200, VerticalAlign.Top);
        column.Add(stage == last ? new Icon("trophy", 34) : new Label($"{stage}", 26, Ink.Gold, CellSize, 34));
        foreach (var (kind, amount) in gifts)
            column.Add(RewardLook.Cell(UiEndGameDailyChalenge.Look(kind), amount, CellSize));
        return column;
    }

    /// <summary>The one that begins is large. One that the player lacks leads to where he gets it.</summary>
    Element Look(int ship)
    {
        var picture = new Icon("ship", ship == Ship ? 92 : 58) { Picture = IconConfig.GetShipSkinSprite(ship, ItemManager.GetSkinActive(ship)) };
        if (Owns(ship))
            return picture;
        (picture.Look, picture.Tint) = (new() { Grey = 1 }, new(0.45f, 0.5f, 0.65f));
        return new Button(70, 92, () => ClickUplockShip(ship - 1)) { picture, new Icon("lock", 30, Ink.Ice).At(20, -20) };
    }
}

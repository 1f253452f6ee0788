namespace Torvane;

/// <summary>How a battle ends against a boss that many wear down: what this one has taken from it, and what comes of that.</summary>
public abstract class EndSharedBoss : Component
{
    protected const float Width = 600;
    const int ShortestFight = 30;

    public Label txtTotalDame, txtTime;
    public MainButton Home;

    /// <summary>How long it took, and what else there is to tell.</summary>
    protected Row facts;

    bool isLeaving;

    protected abstract string Boss { get; }

    /// <summary>Counts and reports the damage.</summary>
    protected abstract void Settle(float damage);

    /// <summary>Stands below the damage.</summary>
    protected abstract Well Below();

    /// <summary>Another way on, below the first, while the boss lives.</summary>
    protected virtual Element Aside() => null;

    protected abstract void Leave();

    public void ClickHome()
    {
        if (isLeaving)
            return;
        isLeaving = true;
        Home.Interactable = false;
        Leave();
    }

    /// <summary>
    /// Settles the battle, and puts the result over it. Nobody is expected to bring such a boss down alone, so that only who was gone at once, or did nothing to
    /// it, has lost.
    /// </summary>
    internal void Show(bool isWon)
    {
        var isLost = !isWon && (ItemManager.totalDameInTurn < 1 || TimeController.Instance.timebonus < ShortestFight);
        var frame = new PopupFrame(Text(isWon ? "popup_victory" : isLost ? "popup_defeat" : "title_boss_lives"), Width, 460)
        {
            new Label(Boss, 34, Ink.Ice, Width - 60, 46) { LetterSpacing = 2 }.At(0, 142),
            new Row(14) { new Icon("target", 74), new Label("0", 76, Ink.Gold) { Outline = 4 }.Out(out txtTotalDame) }.At(0, 60),
            new Row(10) { new Icon("clock", 36), new Label("", 30, Ink.Ice).Out(out txtTime) }.At(0, -14).Out(out facts),
            Below().At(0, -118),
        };
        if (isLost)
            frame.title.Transform.Parent.Host.Get<Image>().Picture = Atlas.Load("ui/title", "defeat");
        new Canvas("Result", order: 5, layer: SortingLayers.Of("ui"))
        {
            this,
            new Image(Picture.White, 1440, 2560, Ink.Deep.Fade(0.6f)) { TakesPresses = true },
            isWon ? new Rays(1150).At(0, 250) : null,
            frame.At(0, 110),
            isWon ? new Image("ui/trophy", 190, 190).At(0, 486) : null,
            isWon ? new Confetti().At(0, 290) : null,
            new MainButton(Text("btn_next"), ClickHome, 460).OnEnter().At(0, -220).Out(out Home),
            isWon ? null : Aside()?.At(0, -340),
        }.Host.Place();
        var damage = ItemManager.totalDameInTurn;
        ItemManager.totalDameInTurn = 0;
        Settle(damage);
        BattleFare.Use();
        WKEncryptedData.Save();
        txtTotalDame.CountUp((long)damage, 1.2f);
        txtTime.Text = TimeController.Instance.timebonus.ToStringMMSS();
    }
}

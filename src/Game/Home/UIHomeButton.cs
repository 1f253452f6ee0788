namespace Torvane;

/// <summary>Introduces what the player's level has opened: one thing a tap, and one stage a visit.</summary>
public sealed class UIHomeButton : Component
{
    const string Stage = "FeatureStage";
    const int LastLevel = 25;

    /// <param name="Line">What it is good for.</param>
    sealed record Feature(string Icon, string Name, string Line = null);

    /// <summary>From which level on, and what is new by then.</summary>
    static readonly (int Above, Feature[] Features)[] stages =
    [
        (4, [new("shop", "btn_shop"), new("gift", "btn_rewards"), new("skull", "btn_boss")]),
        (8, [new("talent", "tab_talents"), new("crown", "btn_torvane_shop", "msg_new_torvane_shop")]),
        (12,
            [
                new("swords", "tab_rivals"), new("planet", "btn_events"), new("ticket", "btn_battle_pass"),
                new("offers/piggy-1", "title_piggy_bank", "msg_new_piggy_bank"),
                new("video", "btn_videos", "msg_new_videos"),
            ]),
        (20, [new("clan", "btn_clan"), new("trophy", "btn_ranking")]),
    ];

    public bool IsShowNewFeature() => ItemManager.PlayerLevel <= LastLevel && Next() >= 0;

    /// <summary>Answers whether there was anything to tell.</summary>
    public bool CheckShowNewFeature()
    {
        if (!IsShowNewFeature())
            return false;
        var stage = Next();
        Prefs.SetInt(Stage + (stage + 1), 1);
        Prefs.Save();
        var features = Array.FindAll(stages[stage].Features, static feature => !IsTold(feature.Name));
        if (features.Length == 0)
            return CheckShowNewFeature();
        UINewFeature.Show([.. features.Select(static feature => (feature.Icon, feature.Name, feature.Line))]);
        return true;
    }

    /// <summary>Whether the player has found it himself, or a victory names it, sooner or later.</summary>
    static bool IsTold(string name) =>
        Stored.IsNoted(Entry.Entered, name) || Enumerable.Range(1, LastLevel).Any(level => Entry.OpenedBy(level).Any(entry => entry.Name == name));

    /// <summary>The first stage that was not begun yet, or -1.</summary>
    static int Next() =>
        Array.FindIndex(stages, static stage => ItemManager.PlayerLevel > stage.Above && Prefs.GetInt(Stage + (Array.IndexOf(stages, stage) + 1)) == 0);
}

/// <summary>One new thing after the other. A press anywhere leads on.</summary>
public sealed class UINewFeature : SingletonPopup<UINewFeature>
{
    public Icon imgFeature;
    public Label txtFeature, txtLine;

    (string Icon, string Name, string Line)[] features;
    int shown;

    internal override Button EnterButton => Host.InChildren<Button>();

    public static void Show((string Icon, string Name, string Line)[] features)
    {
        var ui = Instance;
        (ui.features, ui.shown) = (features, 0);
        ui.Fill();
        ui.Open();
    }

    public void ClickTapClose()
    {
        if (!IsShowed)
            return;
        if (++shown < features.Length)
            Fill();
        else
            base.Hide();
    }

    /// <summary>Back leads on, too.</summary>
    public override void Hide() => ClickTapClose();

    protected override Element Build() => new Sheet("Feature", dark: 0.82f)
    {
        new Rays(560, Ink.Cyan).At(0, 110),
        new Icon("star", 230).At(0, 110).Out(out imgFeature),
        new Label(Text("txt_unlocked_ship"), 34, Ink.Gold) { Outline = 3 }.At(0, -90),
        new Label("", 52, width: 640, height: 74) { Outline = 4, Capitals = true }.At(0, -156).Out(out txtFeature),
        new Label("", 30, Ink.Ice, 580, 90, wrap: true).At(0, -240).Out(out txtLine),
        new Label(Text("txt_tap_to_go_on"), 26, Ink.Dim).At(0, -394),
        new Button(720, 1280, ClickTapClose),
    };

    void Fill()
    {
        imgFeature.Set(features[shown].Icon);
        txtFeature.Text = Text(features[shown].Name);
        txtLine.Text = features[shown].Line is { } line ? Text(line) : "";
        imgFeature.Transform.PunchScale(0.2f, 0.4f).Unscaled();
    }
}

/*
 * Holds the three help popups of the mode: how a run goes, what the ship's figures mean, and what
 * the effects do. The first two are opened through ShowWithGift, which pays coins at the first
 * reading, and each has its own key, so both can be earned. GiveOnce keeps that rule, and SignOf
 * reads the same key for the dot on the help button. The figures and the effects lead to each
 * other by a button in the corner.
 */
namespace Torvane;

/// <summary>How a run goes. Who reads it first gets something for it.</summary>
public sealed class UIRunHelp : HelpPopup<UIRunHelp>
{
    public const int Gift = 20;

    protected override (string, string)[] Lines =>
        [("swords", Text("run_help_waves")), ("card", Text("run_help_cards")), ("talent", Text("run_help_coins")), ("gift", Text("run_help_rewards"))];

    public static void ShowWithGift()
    {
        Instance.Open();
        GiveOnce(GAMESTATE.X_MAP_NOTI, TransactionSource.RavU_Map);
    }

    /// <summary>A dot as long as there is something for reading it.</summary>
    internal static int SignOf(string key) => WKEncryptedData.GetInt(key) == 0 ? -1 : 0;

    internal static void GiveOnce(string key, TransactionSource source)
    {
        // The key is 1 once the gift was given, and from then on reading again brings nothing.
        if (WKEncryptedData.GetInt(key) == 1)
            return;
        // Marked before the coins are given, so that a second call finds the gift already taken.
        WKEncryptedData.SetInt(key, 1);
        var present = new Present(source, DetailSource.RavU_Reward);
        present.Give(TypeRewardAll.X_COIN, Gift);
        present.Show();
    }
}

/// <summary>What the ship's figures mean.</summary>
public sealed class UIRunFigures : HelpPopup<UIRunFigures>
{
    protected override string Heading => Text("title_run_figures");

    protected override (string, string)[] Lines =>
    [
        ("swords", Text("run_help_power")), ("heart", Text("run_help_life")), ("wing", Text("run_help_evade")), ("target", Text("run_help_hit")),
    ];

    public static void ShowWithGift()
    {
        Instance.Open();
        UIRunHelp.GiveOnce(GAMESTATE.X_WEAPON_NOTI, TransactionSource.RavU_Upgrade);
    }

    protected override Element Build()
    {
        var frame = base.Build();
        // Hides this popup first and hands over the next one to be shown.
        frame.Add(new IconButton("next", () => Hide(UIRunEffects.Show), 76).Pin(1, 0).At(-34, 52));
        return frame;
    }
}

/// <summary>Fire, ice and the like, and what two of them do together.</summary>
public sealed class UIRunEffects : HelpPopup<UIRunEffects>
{
    protected override string Heading => Text("title_run_effects");

    protected override (string, string)[] Lines =>
    [
        ("sun", Joined("run_effect_burn", "run_effect_poison", "run_effect_wound")),
        ("bolt", Joined("run_effect_freeze", "run_effect_wind", "run_effect_zap")),
        ("twin", Joined("run_pair_burn_zap", "run_pair_burn_freeze", "run_pair_burn_poison", "run_pair_burn_wound", "run_pair_freeze_zap")),
    ];

    public static void Show() => Instance.Open();

    /// <summary>
    /// Puts the text of each key on a line of its own. The work is passed as a function, so the
    /// texts are looked up when it is called.
    /// </summary>
    static string Joined(params string[] keys) => LocalizationManager.Written(() => string.Join("\n", keys.Select(static key => Text(key))));

    protected override Element Build()
    {
        var frame = base.Build();
        // The way back also goes through ShowWithGift; the gift is not paid again, because its key
        // is already set.
        frame.Add(new IconButton("back", () => Hide(UIRunFigures.ShowWithGift), 76).Pin(0, 0).At(34, 52));
        return frame;
    }
}

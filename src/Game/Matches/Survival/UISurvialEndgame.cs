/*
 * Fills the closing screen of a survival match from SurvivalGameManager.Result. Settle writes the
 * heading, portrait and rewards, and then calls ShowPrizes, which either claims the prizes of a
 * day that is over or only hints at those still waiting. Cause puts the reason for a defeat into
 * words.
 */
namespace Torvane;

/// <summary>The end of a survival match: the place among all, and what it was worth.</summary>
public sealed class UISurvialEndgame : ShortResult
{
    protected override (string Name, string Icon) Home => ("title_duels", "back");

    protected override void Settle()
    {
        var result = SurvivalGameManager.Result;
        txtHead.Text = isWin ? Text(SurvivalSetting.IsSquad ? "txt_last_squad" : "txt_last_one") : SurvivalSetting.Name;
        // No reason of death while the manager still exists means that the player went by himself,
        // so no cause is added to the wave.
        var hasLeft = SurvivalManager.instance is { deadReason: DeadReason.NONE };
        txtBelow.Text = isWin || hasLeft ? Text("txt_wave_x", result.Wave) : Text(() => $"{Text("txt_wave_x", result.Wave)} · {Cause}");
        Portray(new Column(0)
        {
            new Row(10)
            {
                new Image(FlagManager.GetMyContryFlag(), 34, 34) { KeepAspect = true },
                new Label(GAMESTATE.name, 26) { Outline = 2, Rich = false },
                GameManager.Instance.isMasterLeague ? new Icon("crown", 34) : null,
            },
            new Label($"#{result.Rank}", 100, isWin ? Ink.Gold : Ink.White) { Outline = 5 },
            new Row(10)
            {
                new Icon("trophy", 40), new Label(result.Points == 0 ? "0" : $"+{result.Points}", 34, Ink.Gold) { Outline = 3 },
                ItemManager.boosterX2 ? new Label("x2", 28, Ink.Green) { Outline = 3 } : null,
            },
        });
        frame.Add(Share.Button("survival match", 64)?.Pin(1, 0).At(-22, 24));
        if (result.Gold > 0)
            Show(TypeRewardAll.GOLD, result.Gold);
        if (result.Crystals > 0)
            Show(TypeRewardAll.CRYSTAL, result.Crystals);
        // Stones are numbered from 1 and their reward kinds follow one another: stone 1 is
        // EVOLVE_STONE_1 itself, stone 3 lies two further on.
        if (result.Stone > 0)
            Show(TypeRewardAll.EVOLVE_STONE_1 + result.Stone - 1, 1);
        GiveMedals(static () => GameManager.Instance.bossMedal);
        ShowPrizes();
        if (result.Gold > 0)
            OfferGold(result.Gold);
        NewbieEventManager.ShowRandomLetter(isWin, false, null);
    }

    /// <summary>What the best place of the day has won waits at the door of survival. After midnight that knows a new day only, so it comes at once.</summary>
    void ShowPrizes()
    {
        var type = GAMESTATE.survivalSetting.type;
        if (SurvivalJoinCost.IsDayOver)
        {
            ShowAll(SurvivalPrize.Claim(type));
            ShowAll(UISurvivalPlayCost.ClaimMasterPrize());
        }
        // Prizes claimed just above are marked by now and drop out, so the hint is meant for those
        // still to be fetched.
        var due = SurvivalPrize.Of(type).Where(static prize => prize.IsClaimable).ToArray();
        if (due.Length == 0)
            return;
        // The frame grows and the block around txtTime is moved to make room for the row, which is
        // why this comes after the early return.
        frame.Rect.Height += 24;
        ((RectTransform)txtTime.Transform.Parent).AnchoredPosition = new(0, -250);
        var row = new Row(6) { new Label(Text("txt_daily_top_survival", $"#{SurvivalPrize.Best(type)}"), 22, Ink.Ice) };
        // One picture for each gift, without its amount. The egg is not part of Gifts, so it does
        // not appear here.
        foreach (var gift in due.SelectMany(static prize => PackTable.Read(prize.Gifts)))
            row.Add(new Image(RewardLook.Of(gift.Kind).Icon, 38, 38));
        frame.Add(row.At(-24, -210)); // beside it stands the button to share

        void ShowAll(Present present)
        {
            foreach (var gift in present.Items)
                Show(gift.Kind, gift.Amount);
        }
    }

    /// <summary>
    /// The trap's owner can be named only if its info is there. A death by others without it falls
    /// through to the text for an own fall, as does a missing manager.
    /// </summary>
    static string Cause => SurvivalManager.instance switch
    {
        { deadReason: DeadReason.TOO_SLOW } => Text("txt_end_slow"),
        { deadReason: DeadReason.KILLED_BY_OTHERS, optTrapInfo: { } trap } => Text("txt_end_struck", UISurvivalGame.FormatName(trap.name)),
        _ => Text("txt_end_own_fall"),
    };

    protected override void GoOn() => Screen.ClickReplaySurvival();

    protected override void Again() => Screen.ClickReplaySurvival();
}

/*
 * Handles the gifts for wins in a row. Settle draws the panel with SetWinStreak and then calls
 * PayStreak, which books each gift that is due and keeps it in a list; ShowGifts presents that
 * list later and draws the panel again. The order matters, as the first drawing must show the
 * stage before the payment moves it.
 */
namespace Torvane;

// Wins in a row bring gifts, one stage after the other; the later ones ask for a strong ship.
public partial class MultiDialogWinLose
{
    const float PayAfter = 1.5f;

    /// <summary>
    /// Wins is the index plus 2, and SetWinStreak relies on that. A Value below 1000 means
    /// crystals, otherwise gold: stage 1 gives 1 crystal, stage 2 gives 3000 gold.
    /// </summary>
    static readonly (int Value, int Power, int Wins)[] stages =
    [
        (1000, 0, 2), (1, 80_000, 3), (3000, 150_000, 4), (2, 250_000, 5), (5000, 400_000, 6), (3, 600_000, 7), (10_000, 900_000, 8), (4, 1_300_000, 9),
    ];

    readonly List<Present> gifts = [];

    /// <summary>Friends and clans play for none.</summary>
    bool HasStreak => !isClanTour && string.IsNullOrEmpty(Config?.password);

    static PackItem GiftOf(int stage) => new(stages[stage].Value < 1000 ? TypeRewardAll.CRYSTAL : TypeRewardAll.GOLD, stages[stage].Value);

    public void SetWinStreak()
    {
        var stage = ItemManager.GetCurrentStageStreak();
        var isShown = HasStreak && stage < stages.Length;
        objWinStreak.SetActive(isShown);
        if (!isShown)
            return;
        var wins = ItemManager.GetWinStreak();
        // With 4 wins this is stage 2, shown as 4/4; 0 and 1 wins stay at stage 0.
        var next = Math.Clamp(wins - 2, 0, stages.Length - 1);
        streak.Value = wins;
        Draw(streakGift, next);
        Draw(nextGift, Math.Min(next + 1, stages.Length - 1));
        var isStrong = ItemManager.combatPower >= stages[stage].Power;
        txtWinStreak.Text = isStrong ? Text("txt_win_streak", $"{wins}/{stages[next].Wins}") : Text("txt_from_power", Grouped(stages[stage].Power));
        streakGift.Chosen = ItemManager.GetClaimWinStreak(next) == 1;
    }

    /// <summary>
    /// The bounds test comes first, so a stage past the last one ends the loop in PayStreak instead
    /// of throwing.
    /// </summary>
    static bool IsDue(int stage) => stage < stages.Length && ItemManager.combatPower >= stages[stage].Power
        && ItemManager.GetWinStreak() >= stages[stage].Wins && ItemManager.GetClaimWinStreak(stage) == 0;

    static void Draw(ItemCell cell, int stage)
    {
        var (kind, amount) = (GiftOf(stage).Kind, GiftOf(stage).Amount);
        cell.icon.Picture = RewardLook.Of(kind).Icon;
        cell.amount.Text = RewardLook.CountOf(kind, amount);
    }

    /// <summary>All gifts that are due are the player's at once.</summary>
    void PayStreak()
    {
        // Several stages can be due together: from stage 1, with 4 wins and a power of 200,000,
        // stages 1 and 2 are paid and stage 3 stops the loop.
        for (var stage = ItemManager.GetCurrentStageStreak(); HasStreak && IsDue(stage); stage++)
        {
            var present = new Present(TransactionSource.WinStreak, DetailSource.WinStreak);
            UpdateProfileBehaviour.OnClaimWinStreak(stage, present.Token);
            ItemManager.SetClaimWinStreak(stage, 1);
            ItemManager.SetCurrentStageStreak(1);
            present.Give(GiftOf(stage).Kind, GiftOf(stage).Amount);
            gifts.Add(present);
        }
    }

    /// <summary>The result has been there for a moment by then.</summary>
    void ShowGifts()
    {
        if (gifts.Count > 0)
            Tweens.Wait(this, PayAfter).Unscaled().Then(() =>
            {
                Present.Show(gifts);
                SetWinStreak();
            });
    }
}

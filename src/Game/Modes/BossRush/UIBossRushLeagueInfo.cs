/*
 * Shows the season's prizes in one of two forms, picked by the flag that Show stores before
 * opening: the awards of the first three places, or the player's result with a button to claim. In
 * the second form the button and closing both lead to ClickClaim, which sends the request, hides
 * the popup and lets the boss rush screen join again. GetReward is separate from the popup's
 * state: it pays a place's award and sets up the shop and turns for the new season.
 */
using static Torvane.NewbieEventManager;

namespace Torvane;

/// <summary>What the first three of a league win; after a season also how the player ended it, and his award.</summary>
public sealed class UIBossRushLeagueInfo : SingletonPopup<UIBossRushLeagueInfo>
{
    const float Width = 600, CellSize = 108;
    const int Winners = 3;

    public MainButton btnClaim;

    static bool isClaim;

    public static void Show(bool isClaim)
    {
        UIBossRushLeagueInfo.isClaim = isClaim;
        Instance.Open();
    }

    /// <summary>Pays the award of a place, and tells it.</summary>
    public static void GetReward(int rank, int league)
    {
        // Made before the report below, which carries this present's token.
        var present = new Present(TransactionSource.BossRush, DetailSource.Event);
        if (UpdateProfileBehaviour.ENABLED)
            UpdateProfileBehaviour.OnResetSeasonBossRush(GAMESTATE.raidLeague.season, league, rank, present.Token);
        // A league or place without an entry yields an empty list, so nothing is given, yet the
        // renewal steps below still run.
        present.Give(RewardOf(league, rank));
        // The new season begins with new turns and new goods.
        RenewBRShop();
        // 0 and 1 are the crystal and the video way of renewing in UIBossRushShop.
        foreach (var renewal in new[] { 0, 1 })
            SetRemainRenewRushShop(renewal, 0);
        SetBossRushFreeTurn(0);
        SetBossRushCrystalTurn(0);
        SetBossRushVideoTurn(0);
        present.Show();
    }

    /// <summary>Closing it claims as well.</summary>
    public override void Hide()
    {
        if (isClaim && IsShowed)
            ClickClaim();
        else
            base.Hide();
    }

    public void ClickClaim()
    {
        // The button is also the guard against claiming twice: it is switched off before the
        // request goes out, so a second click or close ends here until the answer comes.
        if (!btnClaim.Interactable)
            return;
        btnClaim.Interactable = false;
        BossRushRequests.ClaimBossRush(isDone =>
        {
            if (!isDone)
                ToastManager.Show(Text("msg_claim_failed"));
            // The answer comes later, so the popup is tested before it is hidden; the message
            // about a failure does not depend on it.
            if (this != null)
                Hide(() =>
                {
                    if (isDone)
                        ToastManager.Show(Text("msg_new_season", GAMESTATE.raidLeague.season));
                    // Joins after a failed claim as well as after a successful one.
                    Scenes.Find<UIBossRush>()?.Join();
                });
        });
    }

    protected override Element Build()
    {
        var league = GAMESTATE.raidLeague;
        if (!isClaim)
        {
            var places = new Column(14);
            for (var place = 1; place <= Winners; place++)
                places.Add(Award(league.league, place));
            return new PopupFrame(Text("txt_season_x", league.season), Width, 500, OnCloseClick) { places.At(0, -14) };
        }
        // The upper part is filled from this award and the well below from the current league
        // state, so two different seasons can show at once.
        var award = league.seasonReward;
        return new PopupFrame(Text("txt_season_x", award.ss), Width, 780, ClickClaim)
        {
            UIBossRush.MedalOf(award.lg, 170).At(0, 240),
            new Label(Text("txt_reached_place", award.r), 34, Ink.Gold, 540, 50).At(0, 126),
            award.r <= Winners ? Award(award.lg, award.r).At(0, 36) : null,
            new Well(520, 130)
            {
                new Label(Text(() => $"{Text("txt_season_x", league.season)} · {Text(UIBossRush.strLeague[league.league - 1])}"),
                    28, UIBossRush.ColorOf(league.league), 480, 40).At(0, 26),
                new Label(Text("txt_start_boss", league.lvBoss), 25, Ink.Ice, 480, 36).At(0, -24),
            }.At(0, -134),
            new MainButton(Text(award.r <= Winners ? "btn_claim" : "title_ok"), ClickClaim, 400).At(0, -282).Out(out btnClaim),
        };
    }

    static Row Award(int league, int place)
    {
        // Turns the place round: place 1 asks for medal 3, place 3 for medal 1. Both callers pass
        // at most 3, which keeps the number above 0.
        var medal = UIBossRush.MedalOf(4 - place, 92);
        medal.Add(new Label($"{place}", 32) { Outline = 3 }.At(0, -4));
        var row = new Row(18) { medal };
        foreach (var item in RewardOf(league, place))
            row.Add(RewardLook.Cell(item.Kind, item.Amount, CellSize));
        return row;
    }

    /// <summary>Coins and a chest for the first three.</summary>
    static PackItem[] RewardOf(int league, int place) => bossRushSO.leagueReward.ElementAtOrDefault(league - 1)?.ElementAtOrDefault(place - 1) ?? [];
}

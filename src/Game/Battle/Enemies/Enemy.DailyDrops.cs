/*
 * Decides what an enemy of a daily challenge leaves behind. DropOfChallenge gives the challenge's
 * own reward while it is still to be had, to a carrier or a boss, and afterwards only gold, to
 * carriers. The amounts are booked in ItemManager and its helpers; ShowRewards merely spawns
 * markers, whose number says nothing about the amount.
 */
namespace Torvane;

/// <summary>The rewards that some enemies of a daily challenge carry; they glow. Once in a run one has the planet's own.</summary>
public partial class Enemy
{
    internal void DropOfChallenge()
    {
        // Stones are counted apart, since GrantReward leaves before totalReward grows; the sum has
        // to be 0 for either kind.
        if (ItemManager.isCanDropReward && ItemManager.totalReward + Battle.stonesTaken.Count == 0 && (isDropBonusDailyChallenge || isBoss))
            DropDailyChalengeReward();
        else if (isDropBonusDailyChallenge)
            DropBonusDailyChallenge();
    }

    /// <summary>Gold beside the challenge's own reward.</summary>
    public void DropBonusDailyChallenge()
    {
        var isGold = ItemManager.typeChallenge == TypeChallenge.Gold;
        if (!isGold)
            ItemManager.totalRewardGold += 10;
        ShowRewards(Rand.Range(2, 4), TypeChallenge.Gold);
    }

    public void DropDailyChalengeReward()
    {
        var challenge = ItemManager.typeChallenge;
        var isFirst = string.IsNullOrEmpty(ItemManager.upb_dailyChallengeBT);
        // One id serves the whole run: it is made when still empty and goes with the grant and the
        // report below.
        if (isFirst)
            ItemManager.upb_dailyChallengeBT = WKUtils.NewId_FromRandomLong();
        // Cleared before the roll, so a boss that yields gold instead has also used up the
        // challenge's reward.
        ItemManager.isCanDropReward = false;
        WKEncryptedData.SetInt("FirstTimeDrop" + challenge, 1);
        AnalysticManager.DropDailyChallengeReward(challenge.ToString());

        var wave = LevelManager.GetWaveIndex();
        if (challenge == TypeChallenge.Gold)
        {
            // An ordinary enemy gives 150 to 250, a boss up to wave 9 gives 500 to 950, a later
            // one 1000 to 1200.
            ItemManager.totalRewardGold += 50 * (!boss ? Rand.Range(3, 6) : wave <= 9 ? Rand.Range(10, 20) : Rand.Range(20, 25));
            ShowRewards(Rand.Range(6, 8), TypeChallenge.Gold);
        }
        else if (boss && Rand.Range(0, 10) > LastRollForReward(challenge, wave > 10))
            DropGoldInstead(challenge, wave > 10);
        else
            GrantReward(challenge);

        // Comes after the grant, so that the totalReward it reports already includes it.
        if (isFirst)
            UpdateProfileBehaviour.OnClaimDailyChallenge(challenge, ItemManager.DificultMode, ItemManager.totalReward, ItemManager.upb_dailyChallengeBT);
    }

    /// <summary>The last of a boss's rolls 0 to 9 that still gives the challenge's own reward.</summary>
    static int LastRollForReward(TypeChallenge challenge, bool late) =>
        (challenge is TypeChallenge.Crystal or TypeChallenge.Ticket ? 3 : 2) + (late ? 2 : 0);

    void DropGoldInstead(TypeChallenge challenge, bool late)
    {
        // A Crystal boss up to wave 10 gets here on rolls 4 to 9, later only on 6 to 9. It then
        // gives 300 or 400 gold; for other challenges it is 500 to 900, or 1000 to 1400 when late.
        var hundreds = challenge == TypeChallenge.Crystal ? Rand.Range(3, 5) : late ? Rand.Range(10, 15) : Rand.Range(5, 10);
        ItemManager.totalRewardGold += 100 * hundreds;
        ShowRewards(1, TypeChallenge.Gold);
    }

    void GrantReward(TypeChallenge challenge)
    {
        var token = ItemManager.upb_dailyChallengeBT;
        if (challenge == TypeChallenge.Stone)
        {
            // The stone's type depends on the ship in use and has to be set before LeaveStone is
            // called.
            Battle.typeEvolveDrop = ItemManager.GetTypeStoneDrop(ShipIndex);
            LeaveStone(isOfBoss: false);
            return;
        }
        ItemManager.totalReward++;
        if (challenge == TypeChallenge.Crystal)
            GoldInapp.UpdateCrystal(1, CollectCrystal.DailyChalenge, "", true, token, TransactionSource.None);
        else if (challenge == TypeChallenge.Ticket)
            ItemManager.SetTicketMiniship(1, false, token, TransactionSource.None);
        else
            ItemManager.AddPiece(1, PieceSource.DailyChallenge, token, TransactionSource.None);
        ShowRewards(1, challenge);
    }

    void ShowRewards(int markers, TypeChallenge kind)
    {
        for (var i = 0; i < markers; i++)
            PoolUtils.Spawn<ItemDropRewarDailyChalenge>("BonusDailyChalenge", VisualTransform.Position, VisualTransform.Rotation)?.SetReward(kind);
    }
}

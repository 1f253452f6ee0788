/*
 * Pays out the rewards of a daily challenge. SpawnBonus makes sure there is a claim token, shared
 * through ItemManager, and then rolls whether this rock gives anything. GrantReward books the
 * reward by the kind of challenge and spawns a pickup at the rock.
 */
namespace Torvane;

/// <summary>The rewards that rocks of a daily challenge carry. What holds one calls this when it is broken.</summary>
public partial class Stone
{
    public void SpawnBonus()
    {
        const int Chance = 60;
        var challenge = ItemManager.typeChallenge;
        if (string.IsNullOrEmpty(ItemManager.upb_dailyChallengeBT))
        {
            // The claim is reported before the roll, even if this rock then gives nothing. Later
            // rocks find the token set and reuse it.
            var token = ItemManager.upb_dailyChallengeBT = WKUtils.NewId_FromRandomLong();
            UpdateProfileBehaviour.OnClaimDailyChallenge(challenge, ItemManager.DificultMode, ItemManager.totalReward, token);
        }
        if (Rand.Range(0, 100) < Chance)
            GrantReward(challenge, ItemManager.upb_dailyChallengeBT);
    }

    void GrantReward(TypeChallenge challenge, string token)
    {
        ItemManager.isCanDropReward = false;
        if (challenge == TypeChallenge.Stone)
        {
            // The stone's kind is left in the battle before the pickup is spawned. This branch
            // returns early and adds nothing to totalReward.
            Battle.typeEvolveDrop = ItemManager.GetTypeStoneDrop(Weapons != null ? Weapons.typeBull : 0);
            PoolUtils.Spawn<ItemEvolveController>("BonusEvolve", Transform.Position, Transform.Rotation)?.SetInfoStone(false);
            return;
        }
        var gold = 0;
        switch (challenge)
        {
            case TypeChallenge.Gold:
                gold = 50 * Rand.Range(3, 6);
                GoldInapp.UpdateGold(gold, CollectGold.DailyChalenge, default);
                break;
            case TypeChallenge.Crystal:
                GoldInapp.UpdateCrystal(1, CollectCrystal.DailyChalenge, "", true, token, TransactionSource.DailyChalenge);
                break;
            case TypeChallenge.Ticket:
                ItemManager.SetTicketMiniship(1, false, token, TransactionSource.DailyChalenge);
                break;
            case TypeChallenge.Piece:
                ItemManager.AddPiece(1, PieceSource.DailyChallenge, token, TransactionSource.DailyChalenge);
                break;
        }
        // Gold counts by its amount, say 150; the other kinds leave gold at 0 and count as 1.
        ItemManager.totalReward += Math.Max(gold, 1);
        PoolUtils.Spawn<ItemDropRewarDailyChalenge>("BonusDailyChalenge", Transform.Position, Transform.Rotation)?.SetReward(challenge);
    }
}

using System.Text.Json;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What the player gets for the damage that he has done to a world boss in all his battles: ten steps.</summary>
static class BossPrizes
{
    const string Next = "CheckClaimAwardBossWorld", Total = "DamgeInBosWolrd", Past = "PastWorldBosses";

    /// <summary>The damage that each takes, and what it gives.</summary>
    public static readonly (int Damage, TypeRewardAll Kind, int Amount)[] All =
    [
        (4_000, GOLD, 1000), (10_000, GOLD, 2000), (20_000, GOLD, 3000), (30_000, GOLD, 5000), (50_000, CRYSTAL, 1), (80_000, CRYSTAL, 2),
        (120_000, NORMAL_CHEST, 1), (170_000, NORMAL_CHEST, 2), (250_000, EPIC_CHEST, 1), (400_000, EPIC_CHEST, 2),
    ];

    /// <summary>The one to be claimed next, from 0; their number when all are.</summary>
    public static int Current => Math.Clamp(WKEncryptedData.GetInt(Next, 1) - 1, 0, All.Length);

    public static bool CanClaim => Current < All.Length && ItemManager.totalDameBossWorld >= All[Current].Damage;

    /// <summary>From the last one to this.</summary>
    public static float Progress => ProgressTo(Current, ItemManager.totalDameBossWorld);

    /// <param name="prize">From 0.</param>
    public static float ProgressTo(int prize, float damage)
    {
        var from = prize == 0 ? 0 : All[prize - 1].Damage;
        return prize == All.Length ? 1 : Math.Clamp((damage - from) / (All[prize].Damage - from), 0, 1);
    }

    /// <summary>How many this damage reaches.</summary>
    public static int ReachedBy(float damage) => All.Count(prize => prize.Damage <= damage);

    public static void Add(float damage)
    {
        ItemManager.totalDameBossWorld += damage;
        WKEncryptedData.SetFloat(Total, ItemManager.totalDameBossWorld);
    }

    /// <summary>Begins anew with another boss, or goes on with one that a clock which was wrong has left.</summary>
    public static void Turn(int from, int to)
    {
        const int Known = 10;
        var bosses = Stored.Read<OrderedDictionary<int, (int Next, float Total)>>(Past) ?? [];
        bosses[from] = (Current + 1, ItemManager.totalDameBossWorld);
        if (bosses.Count > Known)
            bosses.RemoveAt(0); // the one that was left first
        var (next, total) = bosses.Remove(to, out var known) ? known : (1, 0);
        WKEncryptedData.SetString(Past, JsonSerializer.Serialize(bosses, WKExtensionMethods.WithFields));
        WKEncryptedData.SetInt(Next, next);
        ItemManager.totalDameBossWorld = total;
        WKEncryptedData.SetFloat(Total, total);
    }

    /// <summary>Gives all that the player has reached. False where there is nothing to claim.</summary>
    /// <param name="title">What it is for, where he has not pressed for it.</param>
    public static bool Claim(string title = "")
    {
        if (!CanClaim)
            return false;
        var present = new Present(TransactionSource.BossWorld, DetailSource.BossWorld) { Title = title };
        while (CanClaim)
        {
            var (_, kind, amount) = All[Current];
            WKEncryptedData.SetInt(Next, Current + 2);
            UpdateProfileBehaviour.OnClaimAwardBossWorld(WKEncryptedData.GetInt("typeBossWorld"), Current, present.Token);
            present.Give(kind, amount);
        }
        present.Show();
        return true;
    }
}

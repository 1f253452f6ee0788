/*
 * Holds the gift table of the VIP levels, the claim state of each level, and the payout. A state
 * is a number in the saved data under the level's own key; Waiting looks for the first claimable
 * one, and Claim moves a level to Claimed and hands out what Of returns. Of replaces a special
 * item the player already owns, and the page reads its gifts there too, so both agree.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>One gift for each VIP level that was reached. The player claims them one by one.</summary>
static class VipRewards
{
    /// <summary>
    /// These numbers are stored in the saved data, so renumbering them would change the meaning of
    /// old states.
    /// </summary>
    public const int Ahead = 0, Claimable = 1, Claimed = 2;

    /// <summary>
    /// They have to match the rows of gifts that hold the two special items. Otherwise Swap finds
    /// nothing to replace and returns the row's content unchanged.
    /// </summary>
    const int ShieldLevel = 13, BombLevel = 14;

    /// <summary>From level 1 on. 0 is something that is unlocked, not counted.</summary>
    static readonly (TypeRewardAll Kind, int Amount)[][] gifts =
    [
        [(GOLD, 2000), (TICKET_MINISHIP, 5)], [(CRYSTAL, 2), (ITEM_POWER, 2)],
        [(GOLD, 4000), (ITEM_SUPER, 2)], [(CRYSTAL, 5), (ITEM_LIFE, 5)], [(GOLD, 10_000), (CRYSTAL, 10)],
        [(ITEM_SHIELD, 5), (TICKET_MATRIX, 3)], [(CRYSTAL, 30), (ITEM_SHIELD, 10)], [(GOLD, 50_000), (CRYSTAL, 50)], [(CRYSTAL, 50), (TICKET_MINISHIP, 30)],
        [(NORMAL_CHEST, 10), (SKIN_SHIP_44, 0)], [(EPIC_CHEST, 10), (TICKET_MATRIX, 10)], [(MYTHICAL_CHEST, 10), (SKIN_SHIP_84, 0)],
        [(ZAROZED_CHEST, 10), (ZAROZED_KEY, 10), (ITEM_SHIELD_LA, 0), (EMOTE_41, 0)], [(ZAROZED_CHEST, 20), (ZAROZED_KEY, 20), (ITEM_BOMB_DRAGONFIRE, 0)],
        [(ZAROZED_CHEST, 30), (ZAROZED_KEY, 30), (OVERLOAD_BALL, 1000), (SHIP_COSTUME_VIP_15, 0)],
    ];

    [Gives]
    static Source Prizes() =>
        new("btn_vip", static () => new PlaceCard("btn_vip", static () => WaitScene.LoadScene("Vip")),
            gifts.SelectMany(static level => level).Select(static gift => gift.Kind));

    /// <summary>The first level whose gift can be claimed; 0 without one.</summary>
    public static int Waiting => Enumerable.Range(1, gifts.Length).FirstOrDefault(static level => State(level) == Claimable);

    public static bool IsWaiting => Waiting > 0;

    public static int State(int level) => WKEncryptedData.GetInt("CollectVip" + level);

    /// <summary>Who has won the special booster already gets overload orbs in its place.</summary>
    public static (TypeRewardAll Kind, int Amount)[] Of(int level) => level switch
    {
        ShieldLevel when ItemManager.GetShieldUnlocked_LA() => Swap(level, ITEM_SHIELD_LA, 200),
        BombLevel when ItemManager.GetBombUnlocked_Dragonfire() => Swap(level, ITEM_BOMB_DRAGONFIRE, 500),
        _ => gifts[level - 1],
    };

    /// <summary>False where it cannot be claimed, or was already.</summary>
    public static bool Claim(int level)
    {
        if (State(level) != Claimable)
            return false;
        // Taken before the payout: once the shield is unlocked, Of would return 200 orbs in its
        // place, and the window at the end would show the wrong gift.
        var gift = Of(level);
        // Marked before the payout, so a second call is turned away by the check above.
        WKEncryptedData.SetInt("CollectVip" + level, Claimed);
        var token = WKUtils.NewId_FromRandomLong();
        UpdateProfileBehaviour.OnClaimVip(level, token);
        // Ship skins go to the inventory, and EMOTE_41 opens the whole run of VIP emotes. The rest
        // is added by amount, where 0 for an unlocked item counts as 1.
        foreach (var (kind, amount) in gift)
            if (RewardName.Of(kind) is { Family: RewardFamily.ShipSkin } skin)
                Inventory.SetUnlockShipSkin($"{skin.Owner}{skin.Item}", 1, SkinUnlockType.CollectVip, token);
            else if (kind == EMOTE_41)
                for (var emote = 0; emote < ItemManager.VipEmotes; emote++)
                    ItemManager.SetEmote(ItemManager.FirstVipEmote + emote, 1);
            else
                RewardAllManager.UpdateRewardData(kind, Math.Max(1, amount), token, TransactionSource.VIPreward, DetailSource.VIPreward);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DAILYTASK_SUCCESS);
        UIRewardAll.ShowItem([.. gift.Select(static part => (int)part.Kind)], [.. gift.Select(static part => part.Amount)]);
        return true;
    }

    /// <summary>
    /// Builds a new array and leaves the table alone. At level 13 (ITEM_SHIELD_LA, 0) becomes
    /// (OVERLOAD_BALL, 200), and the other three parts stay.
    /// </summary>
    static (TypeRewardAll, int)[] Swap(int level, TypeRewardAll owned, int balls) =>
        [.. gifts[level - 1].Select(part => part.Kind == owned ? (OVERLOAD_BALL, balls) : part)];
}

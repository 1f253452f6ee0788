/*
 * Lists the prizes for each survival type and works out which are reached, claimed or waiting. A
 * prize holds no state of its own: the best place and the claimed marks are read from ItemManager
 * whenever they are asked for. Claim filters the list by type, marks each claimable prize, and
 * gathers the gifts in one Present that the caller can show.
 */
namespace Torvane;

/// <summary>What a place of the day is worth, once.</summary>
public sealed record SurvivalPrize(PvPSurvivalType Type, int Index, int Place, string Gifts)
{
    /// <summary>
    /// Place is both the threshold to reach and the key of the claimed mark, so changing it also
    /// changes which mark is read. Index goes only into the claim report.
    /// </summary>
    static readonly SurvivalPrize[] all =
    [
        new(PvPSurvivalType.Survival30, 0, 15, "GOLD 2000"), new(PvPSurvivalType.Survival30, 1, 7, "CRYSTAL 1"),
        new(PvPSurvivalType.Survival30, 2, 3, "NORMAL_CHEST 1"), new(PvPSurvivalType.Survival30, 3, 1, "EPIC_CHEST 1"),
        new(PvPSurvivalType.Survival100, 0, 40, "GOLD 5000"), new(PvPSurvivalType.Survival100, 1, 15, "CRYSTAL 2"),
        new(PvPSurvivalType.Survival100, 2, 5, "EPIC_CHEST 1"), new(PvPSurvivalType.Survival100, 3, 1, "MYTHICAL_CHEST 1"),
        new(PvPSurvivalType.SurvivalSquad, 0, 5, "CRYSTAL 2"), new(PvPSurvivalType.SurvivalSquad, 1, 1, "EPIC_CHEST 1"),
    ];

    public static IEnumerable<SurvivalPrize> Of(PvPSurvivalType type) => all.Where(prize => prize.Type == type);

    /// <summary>The day's best place.</summary>
    public static int Best(PvPSurvivalType type) => type switch
    {
        PvPSurvivalType.Survival100 => ItemManager.GetTopSurvival1vs100(),
        PvPSurvivalType.SurvivalSquad => ItemManager.GetTopSurvivalSquad(),
        _ => ItemManager.GetTopSurvival(),
    };

    /// <summary>What can be claimed at the door; those of a day that is over are gone.</summary>
    public static int Waiting => SurvivalJoinCost.IsDayOver ? 0 : Of(GAMESTATE.survivalSetting.type).Count(static prize => prize.IsClaimable);

    /// <summary>
    /// A lower place is better: a best of 6 in a room of 30 reaches the prizes for 15 and 7, but
    /// not those for 3 and 1.
    /// </summary>
    public bool IsReached => SurvivalJoinCost.MatchCount > 0 && Best(Type) <= Place;

    /// <summary>While the eggs are out, the first place has one besides.</summary>
    public bool HasEgg => Place == 1 && ItemManager.isEasterEggEvent;

    public bool IsClaimable => IsReached && !IsClaimed;

    public bool IsClaimed
    {
        get => Type switch
        {
            PvPSurvivalType.Survival100 => ItemManager.GetStateRewardSurvival1vs100(Place),
            PvPSurvivalType.SurvivalSquad => ItemManager.GetStateRewardSurvivalSquad(Place),
            _ => ItemManager.GetStateRewardSurvival(Place),
        } == 1;
        set
        {
            Action<int, int> mark = Type switch
            {
                PvPSurvivalType.Survival100 => ItemManager.SetStateRewardSurvival1vs100,
                PvPSurvivalType.SurvivalSquad => ItemManager.SetStateRewardSurvivalSquad,
                _ => ItemManager.SetStateRewardSurvival,
            };
            mark(Place, value ? 1 : 0);
        }
    }

    /// <summary>Gives all that have been reached.</summary>
    public static Present Claim(PvPSurvivalType type)
    {
        var present = new Present(TransactionSource.PVPSurvival, DetailSource.Event);
        // The filter runs as the loop goes, which does no harm because a claim sets the mark of
        // its own prize and no other.
        foreach (var prize in Of(type).Where(static prize => prize.IsClaimable))
            prize.Claim(present);
        return present;
    }

    void Claim(Present present)
    {
        // The mark is set before anything is given, so a further call to Claim passes this prize
        // by.
        IsClaimed = true;
        UpdateProfileBehaviour.OnClaimTopPVPSurvival(Type, Index, present.Token);
        present.Give(PackTable.Read(Gifts));
        if (HasEgg)
            present.Give(TypeRewardAll.EASTER_EGG, 1);
        if (Place == 1)
            ItemManager.SetDayOfTop1(1);
    }
}

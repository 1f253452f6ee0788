namespace Torvane;

// Talents, and the older cards that turn into them.
public partial class ItemManager
{
    const int TopTalentLevel = 12;

    /// <summary>The card of each talent; a card level is worth three levels of the talent.</summary>
    static readonly (TalentID Talent, string Card)[] cardTalents =
    [
        (TalentID.SUPER_TIME, GAMESTATE.CARD_SUPER_TIME), (TalentID.SHIELD_TIME, GAMESTATE.CARD_SHEILD_TIME),
        (TalentID.BOMB_DAMAGE, GAMESTATE.CARD_BOMB_DAME), (TalentID.DAMAGE, GAMESTATE.CARD_DAMAGE), (TalentID.SLOW_ENEMY, GAMESTATE.CARD_SLOW_ENEMY),
        (TalentID.SLOW_BULLET, GAMESTATE.CARD_SLOW_BULLET), (TalentID.QUEST_ITEM, GAMESTATE.CARD_QUEST_DROP),
        (TalentID.LUCKY_SHIP, GAMESTATE.CARD_LUCKY_SHIP), (TalentID.DRONE_TIME, GAMESTATE.CARD_DRONE_TIME),
        (TalentID.DRONE_DAMAGE, GAMESTATE.CARD_DRONE_DAMAGE), (TalentID.EVOLVE_TIME, GAMESTATE.CARD_EVOLVE_TIME),
    ];

    public static int GetTalentLevel(TalentID talentID) => Math.Clamp(DecodeData.Get(GAMESTATE.TALENT_LEVEL + talentID), 0, TopTalentLevel);

    /// <summary>1 raises the talent by a level, anything else is the level.</summary>
    public static void SetTalentLevel(TalentID talentID, int lvUp, TalentSource source, string bindingToken)
    {
        var level = lvUp == 1 ? Math.Min(GetTalentLevel(talentID) + 1, TopTalentLevel) : lvUp;
        DecodeData.Set(GAMESTATE.TALENT_LEVEL + talentID, level);
        UpdateProfileBehaviour.OnObtainTalent(talentID, level, source, bindingToken);
    }

    /// <summary>The levels of all talents of the wheel; the power-up is none of them.</summary>
    public static int GetTalentUpgraded() => Enum.GetValues<TalentID>().Where(talent => talent != TalentID.POWER_UP).Sum(GetTalentLevel);

    /// <summary>The price of the next turn of the talent wheel.</summary>
    public static int GetTalentUpgradeCost() => UserEXPManager.listUserLv[GetTalentUpgraded() + 1].cost;

    /// <summary>Bronze, silver, gold and platinum are 1 to 4. Its talent grows with it.</summary>
    public static void RaiseCard(string card, int level)
    {
        DecodeData.Set(card, Math.Max(level, DecodeData.Get(card)));
        ConvertCardToTalent();
    }

    /// <summary>Lifts every talent to what its card is worth.</summary>
    public static void ConvertCardToTalent()
    {
        foreach (var (talent, card) in cardTalents)
            RaiseTalent(talent, Math.Min(3 * DecodeData.Get(card), TopTalentLevel));
        RaiseTalent(TalentID.POWER_UP, Math.Min(DecodeData.Get(GAMESTATE.CARD_POWER), 4));
    }

    static void RaiseTalent(TalentID talent, int level)
    {
        if (GetTalentLevel(talent) >= level)
            return;
        // Asked for level 1, the setter raises by one, which from 0 is the same.
        SetTalentLevel(talent, level, TalentSource.Convert, RepairToken);
    }
}

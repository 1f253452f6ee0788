using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>
/// The talent tree of the roguelite mode: rows with a talent on the trunk and
/// perhaps one on each side, which are bought for good. What they give is added up
/// from nothing whenever it is needed, so that it can neither double nor get lost.
/// </summary>
public class RaduvizoZTalent : Localization.Singleton<RaduvizoZTalent>
{
    public const int Right = 0, Left = 1, Mid = 2;

    static readonly string[] learned = [GAMESTATE.X_TALENT_ACTIVE_RIGHT, GAMESTATE.X_TALENT_ACTIVE_LEFT, GAMESTATE.X_TALENT_ACTIVE_MID];

    /// <summary>From the lowest row up.</summary>
    public readonly TalentBranch[] TalentData = [.. TuningTable.Rows("RunTalents").Select(static (row, id) => new TalentBranch(id, row))];

    static RaduvizoZManager Mode => RaduvizoZManager.Instance;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    /// <summary>A row of the tree. Its price holds for all in it that is paid in coins.</summary>
    public class TalentBranch
    {
        readonly RaduvizoZTalentSO[] talents;

        internal TalentBranch(int id, TuningRow row)
        {
            (ID, Price) = (id, row.Number(1));
            talents = [.. new[] { 4, 3, 2 }.Select((column, side) => row.Read(column, cell => RaduvizoZTalentSO.Read(id, side, cell)))];
        }

        public int ID { get; }

        public int Price { get; }

        /// <summary>Null where nothing grows.</summary>
        public RaduvizoZTalentSO this[int side] => talents[side];
    }

    public bool GetTalentActiveState(int row, int side) => row == 0 && side == Mid || WKEncryptedData.GetInt(learned[side] + row) == 1;

    /// <summary>It can be learned next: the one below it is, and a side branch starts where the trunk has come.</summary>
    public bool GetTalentLockState(int row, int side) =>
        TalentData[row][side] is { } talent && (talent.isBottom ? GetTalentActiveState(row, Mid) : row > 0 && GetTalentActiveState(row - 1, side));

    public static bool CheckUsingSapphire(RaduvizoZTalentSO talent) => talent.Side == Right || talent.Side == Left && talent.isBottom;

    public int PriceOf(RaduvizoZTalentSO talent) => CheckUsingSapphire(talent) ? SAPPHIRE_AMOUNT : TalentData[talent.Row].Price;

    public bool CheckCost(RaduvizoZTalentSO talent) => (CheckUsingSapphire(talent) ? Mode.XSapphire : Mode.XCoin) >= PriceOf(talent);

    public bool CanLearn(RaduvizoZTalentSO talent) =>
        !GetTalentActiveState(talent.Row, talent.Side) && GetTalentLockState(talent.Row, talent.Side) && CheckCost(talent);

    /// <summary>Pays for a talent and has it, in one step. False where that cannot be.</summary>
    public bool Learn(RaduvizoZTalentSO talent)
    {
        if (!CanLearn(talent))
            return false;
        var token = WKUtils.NewId_FromRandomLong();
        WKEncryptedData.SetInt(learned[talent.Side] + talent.Row, 1);
        UpdateProfileBehaviour.OnRavuUnlockTalent($"{talent.Row}{talent.Side}", token);
        if (CheckUsingSapphire(talent))
            Mode.SetXSapphire(-PriceOf(talent), TransactionSource.RavU_Talent, token);
        else
            Mode.SetXCoin(-PriceOf(talent), TransactionSource.RavU_Talent, token);
        SyncGameManager.SaveBatchData(false, false, SendSaveReason.RavuTalentActive);
        ReinvokeSpecial();
        return true;
    }

    /// <summary>All that is learned, counted anew.</summary>
    public void ReinvokeSpecial()
    {
        Ship.ResetTalents();
        for (var weapon = 1; weapon <= Mode.WeaponDatas.Count; weapon++)
            Mode.SetWeaponLevel(weapon, 1);
        foreach (var row in TalentData)
            for (var side = Right; side <= Mid; side++)
                if (row[side] != null && GetTalentActiveState(row.ID, side))
                    row[side].Apply(Ship, Mode);
    }

    public void UnlockAllTalent()
    {
        foreach (var row in TalentData)
            for (var side = Right; side <= Mid; side++)
                WKEncryptedData.SetInt(learned[side] + row.ID, 1);
        ReinvokeSpecial();
    }

    public void ResetTalentData()
    {
        foreach (var row in TalentData)
            for (var side = Right; side <= Mid; side++)
                WKEncryptedData.SetInt(learned[side] + row.ID, 0, removeOnDefault: true);
        for (var weapon = 0; weapon < Mode.WeaponDatas.Count; weapon++)
            Mode.SetWeaponUnlock(weapon, weapon == 0);
        Mode.SetEquipWeapon((int)WEAPON_NAME.NOVICE_GUN);
        ReinvokeSpecial();
    }
}

namespace Torvane;

// The energy that battles cost. What is spent here is spent by the pilots too.
public partial class ItemManager
{
    internal const int MostEnergy = 999;
    const int EnergyVideos = 10;

    /// <summary>The energy for a campaign level, a boss or a mission.</summary>
    public const int costEnergyCampaign = 5;

    /// <summary>The energy for a run of the endless mode, by the stage for which the player flies. Tournaments and small bosses cost as much.</summary>
    public static int costEnergyEndless => EndlessLevelGenerator.GetSaveMileStone switch { <= 2 => 5, <= 5 => 10, _ => 15 };

    /// <summary>The energy for a duel.</summary>
    public const int costEnergyPVP = 10;

    /// <summary>The energy of the last battle, in case it must be given back, which clears this.</summary>
    public static int lastSpentPvpEnergy;

    /// <summary>The player has heard that pilots stay at home. He hears of it again once all have flown.</summary>
    static bool isTiredTold;

    public static int GetPVPEnergy() => DecodeData.Get(GAMESTATE.Energy_Time, SyncDataUtil.MAX_ENERGY_TIME);

    /// <summary>What was given beyond the limit. It comes as soon as there is room.</summary>
    public static int WaitingEnergy => DecodeData.Get(GAMESTATE.ENERGY_WAITING);

    /// <summary>Gives energy as a reward.</summary>
    public static void SetPVPEnergy(int value, CollectEnergy collectWhere)
    {
        if (value > 0)
            AnalysticManager.CollectEnergy(value, collectWhere);
        ChangeEnergy(value);
    }

    /// <summary>Spends energy for a battle (a negative value), which readies the pilots for it, or gives it back.</summary>
    public static void SetPVPEnergy(int value)
    {
        ChangeEnergyAlone(value);
        PilotManager.ResetPilotIndex();
        if (value < 0)
            ChargePilots(-value);
    }

    /// <summary>The same where pilots have paid for the battle already, or stay at home.</summary>
    internal static void ChangeEnergyAlone(int value)
    {
        if (value < 0)
            ReportSpending(-value);
        ChangeEnergy(value);
    }

    /// <summary>A battle without a fare: it counts as energy that was spent, and readies the pilots, but the player keeps it.</summary>
    public static void LendPVPEnergy(int value)
    {
        var spent = Math.Min(value, GetPVPEnergy());
        SetPVPEnergy(-value);
        ChangeEnergy(spent);
    }

    /// <summary>For a battle that takes the energy of the pilots alone. It does not count as spent.</summary>
    internal static void BringPilots(int energy)
    {
        PilotManager.ResetPilotIndex();
        ChargePilots(energy);
    }

    public static void RefundPvpEnergy()
    {
        if (lastSpentPvpEnergy <= 0)
            return;
        SetPVPEnergy(lastSpentPvpEnergy);
        lastSpentPvpEnergy = 0;
    }

    /// <summary>Gives the pilots back what a match that did not begin had cost them.</summary>
    /// <param name="pilots">Those who paid, where that was before the program began.</param>
    public static void BackUpPilotEnergyPVP(int value, IEnumerable<int> pilots = null)
    {
        if (value < 1)
            return;
        foreach (var pilot in pilots ?? PilotsWhoPaid())
            PilotManager.SetPilotEnergy(pilot, value, 0);
        Log.Info("BACKUP PILOT ENERGY");
    }

    /// <summary>Those who come along into the battle.</summary>
    internal static IEnumerable<int> PilotsWhoPaid()
    {
        bool[] hasPaid = [isActivePilot, isActiveCoPilot1, isActiveCoPilot2];
        return PilotsInUse().Where((pilot, seat) => pilot > 0 && hasPaid[seat]);
    }

    public static int GetRemainVideoEnergy() => DecodeData.Get(GAMESTATE.REMAIN_VIDEO_ENERGY, EnergyVideos);

    /// <summary>Adds to the videos left; 0 gives all of them back.</summary>
    public static void SetRemainVideoEnergy(int value) =>
        DecodeData.Set(GAMESTATE.REMAIN_VIDEO_ENERGY, value == 0 ? EnergyVideos : GetRemainVideoEnergy() + value);

    public static int GetConsumeEnergySpin() => WKEncryptedData.GetInt(GAMESTATE.CONSUME_ENERGY_SPIN + spinEventSeason);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetConsumeEnergySpin(int value) => Stored.AddOrClearInt(GAMESTATE.CONSUME_ENERGY_SPIN + spinEventSeason, value);

    internal static void ChangeEnergy(int value)
    {
        // A full pool did not grow, so its growth begins now.
        if (value < 0 && GetPVPEnergy() >= SyncDataUtil.MAX_ENERGY_TIME)
            WriteTimestamp("EnergyTimeline3", Now);
        var owned = Math.Min(GetPVPEnergy(), MostEnergy); // what is endless for a VIP was never given
        var all = Math.Max(0, Stored.Sum(Stored.Sum(owned, WaitingEnergy), value));
        DecodeData.Set(GAMESTATE.Energy_Time, Math.Min(all, MostEnergy));
        DecodeData.Set(GAMESTATE.ENERGY_WAITING, Math.Max(0, all - MostEnergy));
        EnergyTimeManager.FillForVip();
        EnergyTimeManager.UpdateText();
        GoldInapp.UpdateUI();
    }

    static void ReportSpending(int amount)
    {
        lastSpentPvpEnergy = amount;
        if (CheckMiniEvent(MiniEvent.CONSUME_ENERGY))
            NewbieEventManager.CompleteConsumeEnergyQuest(amount);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Consume_Energy, amount);
        if (isSpinEvent)
            SetConsumeEnergySpin(amount);
    }

    static void ChargePilots(int amount)
    {
        isActivePilot = isActiveCoPilot1 = isActiveCoPilot2 = false;
        var pilot = PilotManager.GetPilotUsing();
        if (pilot == 0)
            return;
        foreach (var seated in PilotsInUse())
            PilotManager.UpdatePilotEnergy(seated); // they have rested, whether anybody looked or not
        if (IsAutoRechargePilotEnergy)
            RechargePilots(amount);
        var isTired = PilotsInUse().Any(seated => seated > 0 && PilotManager.GetPilotEnergy(seated) < amount);
        if (isTired && !isTiredTold)
            ToastManager.Show(Text("msg_pilots_tired"));
        isTiredTold = isTired;
        if (PilotManager.GetPilotEnergy(pilot) < amount)
            return;
        isActivePilot = TryCharge(pilot, amount);
        isActiveCoPilot1 = TryCharge(PilotManager.GetCoPilotUsing(1), amount);
        isActiveCoPilot2 = TryCharge(PilotManager.GetCoPilotUsing(2), amount);
        PilotManager.ApplyPilotIndex();
        Log.Info("ACTIVE PILOT");
    }

    static bool TryCharge(int pilot, int amount)
    {
        if (pilot <= 0 || PilotManager.GetPilotEnergy(pilot) < amount)
            return false;
        PilotManager.SetPilotEnergy(pilot, -amount, 0);
        return true;
    }

    /// <summary>Fills the pilots that are too tired, as long as there are recharge items.</summary>
    static void RechargePilots(int amount)
    {
        var isAnyRecharged = false;
        foreach (var pilot in PilotsInUse())
        {
            if (pilot == 0 || PilotManager.GetPilotEnergy(pilot) >= amount || PilotManager.GetItemRecharge() < 1)
                continue;
            PilotManager.SetPilotEnergy(pilot, SyncDataUtil.MAX_PILOT_ENERGY, 0);
            PilotManager.SetItemRecharge(-1);
            isAnyRecharged = true;
        }
        if (isAnyRecharged)
            ToastManager.Show(Text("msg_pilots_recharged"));
    }

    /// <summary>By seat; 0 is nobody.</summary>
    static int[] PilotsInUse() => [PilotManager.GetPilotUsing(), PilotManager.GetCoPilotUsing(1), PilotManager.GetCoPilotUsing(2)];
}

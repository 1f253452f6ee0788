namespace Torvane;

/// <summary>The player's pilots: who is his, how much each has learned, how fresh he is, and what those who fly along bring into the battle.</summary>
public static partial class PilotManager
{
    /// <summary>The seats by their kind: the two co-pilots, then the captain.</summary>
    public const int CoPilot1 = 0, CoPilot2 = 1, Captain = 2;

    public const int MostLevel = 20;

    const int SecondsPerPoint = SyncDataUtil.TIME_PILOT_REGEN, TirelessVip = 15, ForALevel = 5;

    /// <summary>What each level takes, from the first.</summary>
    public static readonly int[] pilotExpRequire = [0, 30, 40, 50, 60, 70, 80, 100, 120, 140, 160, 180, 200, 220, 250, 280, 310, 350, 390, 450];

    /// <summary>The bonuses of those who paid for the battle, by skill.</summary>
    public static float[] pilotIndex => Sortie.Now.pilotBonus;

    public static int GetPilotUnlock(int pilot) => DecodeData.Get(GAMESTATE.PILOT_UNLOCK + pilot);

    public static void SetPilotUnlock(int pilot, int value, PilotSource source, string bindingToken)
    {
        DecodeData.Set(GAMESTATE.PILOT_UNLOCK + pilot, value);
        if (source != PilotSource.NONE)
            UpdateProfileBehaviour.OnObtainPilot(pilot, value, source, bindingToken);
    }

    public static int GetTotalPilotOwned() => Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Count(static pilot => GetPilotUnlock(pilot) == 1);

    public static bool HasAll => GetTotalPilotOwned() >= SyncDataUtil.MAX_PILOT;

    public static int GetPilotUsing() => DecodeData.Get(GAMESTATE.PILOT_USING);
    public static void SetPilotUsing(int pilot) => DecodeData.Set(GAMESTATE.PILOT_USING, pilot);

    /// <param name="slot">1 or 2.</param>
    public static int GetCoPilotUsing(int slot) => DecodeData.Get(GAMESTATE.CO_PILOT_USING + slot);
    public static void SetCoPilotUsing(int slot, int pilot) => DecodeData.Set(GAMESTATE.CO_PILOT_USING + slot, pilot);

    /// <summary>The seat has been bought.</summary>
    public static int GetCoPilotUnlock(int slot) => DecodeData.Get(GAMESTATE.CO_PILOT_UNLOCK + slot);
    public static void SetCoPilotUnlock(int slot, int value) => DecodeData.Set(GAMESTATE.CO_PILOT_UNLOCK + slot, value);

    /// <summary>Who sits in a seat, by its kind; 0 is nobody.</summary>
    public static int InSeat(int seat) => seat == Captain ? GetPilotUsing() : GetCoPilotUsing(seat + 1);

    public static void Seat(int seat, int pilot)
    {
        if (seat == Captain)
            SetPilotUsing(pilot);
        else
            SetCoPilotUsing(seat + 1, pilot);
    }

    /// <summary>Where a pilot sits, by the kind of the seat, or -1.</summary>
    public static int SeatOf(int pilot) => Array.FindIndex([InSeat(CoPilot1), InSeat(CoPilot2), InSeat(Captain)], seated => seated == pilot);

    public static bool IsOpen(int seat) => seat == Captain || GetCoPilotUnlock(seat + 1) != 0;

    /// <summary>He has not enough energy for another level.</summary>
    public static bool IsTired(int pilot) => GetPilotEnergy(pilot) < ForALevel;

    /// <summary>A pilot who is no longer there leaves his seat.</summary>
    public static void CheckPilotUsing() => Vacate(Captain);

    public static void CheckCoPilotUsing()
    {
        Vacate(CoPilot1);
        Vacate(CoPilot2);
    }

    public static int GetPilotEXP(int pilot) => DecodeData.Get(GAMESTATE.PILOT_EXP + pilot);

    /// <summary>All that a pilot has learned when he reaches a level.</summary>
    public static int GetPilotTotalExp(int level) => pilotExpRequire[..Math.Min(level, MostLevel)].Sum();

    public static int GetPilotLevel(int pilot)
    {
        var (exp, level) = (GetPilotEXP(pilot), MostLevel);
        while (level > 1 && exp < GetPilotTotalExp(level))
            level--;
        return level;
    }

    /// <summary>What he has learned since his last level.</summary>
    public static int GetPilotEXPProgress(int pilot) => GetPilotEXP(pilot) - GetPilotTotalExp(GetPilotLevel(pilot));

    /// <summary>Adds to what a pilot knows; 0 makes him forget it all.</summary>
    public static void SetPilotEXP(int pilot, int value, string bindingToken)
    {
        var before = GetPilotLevel(pilot);
        Stored.AddOrClearCode(GAMESTATE.PILOT_EXP + pilot, value);
        if (GetPilotLevel(pilot) is var level && level > before)
            UpdateProfileBehaviour.OnObtainPilot(pilot, level, PilotSource.Upgrade, bindingToken);
    }

    public static int GetHighestPilotLevel() =>
        Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Where(static pilot => GetPilotUnlock(pilot) == 1).Select(GetPilotLevel).DefaultIfEmpty().Max();

    public static int GetPilotEnergy(int pilot) =>
        ItemManager.vip >= TirelessVip ? SyncDataUtil.MAX_PILOT_ENERGY : DecodeData.Get(GAMESTATE.PILOT_ENERGY + pilot, SyncDataUtil.FIRST_PILOT_ENERGY);

    /// <param name="reduceTime">Seconds of the next point that have passed already.</param>
    public static void SetPilotEnergy(int pilot, int value, int reduceTime)
    {
        var energy = Math.Clamp(GetPilotEnergy(pilot) + value, 0, SyncDataUtil.MAX_PILOT_ENERGY);
        if (energy < SyncDataUtil.MAX_PILOT_ENERGY && NextPoint(pilot) <= ItemManager.Now)
            ItemManager.WriteTimestamp(GAMESTATE.PILOT_TIME_REGEN + pilot, ItemManager.Now.AddSeconds(SecondsPerPoint - reduceTime));
        DecodeData.Set(GAMESTATE.PILOT_ENERGY + pilot, energy);
    }

    /// <summary>When a tired pilot recovers his next point.</summary>
    public static DateTime NextPoint(int pilot) =>
        ItemManager.ReadTimestamp(GAMESTATE.PILOT_TIME_REGEN + pilot, ItemManager.Now) is var next && next > ItemManager.Now.AddSeconds(SecondsPerPoint)
            ? ItemManager.Now
            : next;

    /// <summary>Gives a pilot the energy that grew since the last time.</summary>
    public static void UpdatePilotEnergy(int pilot)
    {
        if (pilot == 0)
            return;
        var due = NextPoint(pilot);
        var late = (ItemManager.Now - due).TotalSeconds;
        if (late >= 0 && GetPilotEnergy(pilot) < SyncDataUtil.MAX_PILOT_ENERGY)
            SetPilotEnergy(pilot, (int)late / SecondsPerPoint + 1, (int)late % SecondsPerPoint);
    }

    public static int GetItemRecharge() => DecodeData.Get(GAMESTATE.ITEM_RECHARGE);

    /// <summary>Adds to the recharge items; 0 takes them all.</summary>
    public static void SetItemRecharge(int value) => Stored.AddOrClearCode(GAMESTATE.ITEM_RECHARGE, value);

    public static int GetAutoRechargeEnergy() => DecodeData.Get(GAMESTATE.PILOT_AUTO_RECHARGE_ENERGY);
    public static void SetAutoRechargeEnergy(int value) => DecodeData.Set(GAMESTATE.PILOT_AUTO_RECHARGE_ENERGY, value);

    public static int GetSquadUnlock(int squad) => DecodeData.Get(GAMESTATE.PILOT_SQUAD_UNLOCK + squad);
    public static void SetSquadUnlock(int squad, int value) => DecodeData.Set(GAMESTATE.PILOT_SQUAD_UNLOCK + squad, value);

    /// <summary>The squad that sits together, whether or not it has been bought.</summary>
    public static SOPilotSquad SeatedSquad()
    {
        int[] seated = [InSeat(CoPilot1), InSeat(CoPilot2), InSeat(Captain)];
        return SOPilotSquad.All.FirstOrDefault(squad => squad.pilot.All(seated.Contains));
    }

    /// <summary>In a battle each of the three must have had the energy for it.</summary>
    public static PilotSquad GetActiveSquad()
    {
        var squad = SeatedSquad()?.idSquad ?? 0;
        if (squad == 0 || GetSquadUnlock(squad) == 0)
            return PilotSquad.None;
        if (UIGameplay.instance != null && !(ItemManager.isActivePilot && ItemManager.isActiveCoPilot1 && ItemManager.isActiveCoPilot2))
            return PilotSquad.None;
        return BattleMode.Current.Brings(Belonging.Crew) ? (PilotSquad)squad : PilotSquad.None;
    }

    public static void ResetPilotIndex() => Array.Clear(pilotIndex);

    /// <summary>Adds up what the pilots bring along who have paid for the battle.</summary>
    public static void ApplyPilotIndex()
    {
        if (ItemManager.isActiveCoPilot1)
            SetPilotSkill(CoPilot1);
        if (ItemManager.isActiveCoPilot2)
            SetPilotSkill(CoPilot2);
        SetPilotSkill(Captain);
    }

    public static void SetPilotSkill(int seat)
    {
        if (InSeat(seat) is not (> 0 and var pilot))
            return;
        var factor = seat == Captain ? (TechManager.GetTechStat(TechID.EXP_BUFFER) + 100 + GetPerBuffCaptain()) * 0.01f : 1;
        foreach (var (skill, rank) in SOPilot.Of(pilot).Skills)
            pilotIndex[skill - 1] += factor * SOPilotSkill.Of(skill).ValueAt(rank, GetPilotLevel(pilot));
    }

    /// <summary>How much stronger the captain's skills are, in hundredths: as much as his co-pilots have levels.</summary>
    public static int GetPerBuffCaptain() => new[] { GetCoPilotUsing(1), GetCoPilotUsing(2) }.Where(static pilot => pilot > 0).Sum(GetPilotLevel);

    public static TypeRewardAll GetTypeRewardPilot(int pilot) => Enum.Parse<TypeRewardAll>("PILOT" + pilot);

    /// <summary>The pilot that a reward brings, or -1.</summary>
    public static int GetIdPilot(TypeRewardAll kind) => RewardName.Of(kind) is { Family: RewardFamily.Pilot } name ? name.Item : -1;

    public static int GetPilotSaling(int eventKind) => DecodeData.Get(GAMESTATE.PILOT_SALING + eventKind);
    public static void SetPilotSaling(int eventKind, int pilot) => DecodeData.Set(GAMESTATE.PILOT_SALING + eventKind, pilot);
    public static int GetPilotSaling2(int eventKind) => DecodeData.Get(GAMESTATE.PILOT_SALING_PLUS + eventKind);
    public static void SetPilotSaling2(int eventKind, int pilot) => DecodeData.Set(GAMESTATE.PILOT_SALING_PLUS + eventKind, pilot);
    public static int GetPilotVerEvent(int eventKind) => DecodeData.Get(GAMESTATE.PILOT_EVENT_VERSION + eventKind);
    public static void SetPilotVerEvent(int eventKind, int version) => DecodeData.Set(GAMESTATE.PILOT_EVENT_VERSION + eventKind, version);

    [Tests("Pilots")]
    static (string, Action)[] Tests()
    {
        return
        [
            ("Pilot N", static () => SetPilotUnlock(Asked(), 1, PilotSource.NONE, "")),
            ("50 EXP for pilot N", static () => SetPilotEXP(Asked(), 50, "")),
            ("Pilot N loses 5 points of energy", static () => SetPilotEnergy(Asked(), -5, 0)),
            ("A recharge item", static () => SetItemRecharge(1)),
            ("No pilots", Clear),
        ];

        static int Asked() => Math.Clamp(WKDebugHotkey.Number, 1, SyncDataUtil.MAX_PILOT);

        static void Clear()
        {
            for (var pilot = 1; pilot <= SyncDataUtil.MAX_PILOT; pilot++)
                SetPilotUnlock(pilot, 0, PilotSource.NONE, "");
            for (var seat = CoPilot1; seat <= Captain; seat++)
                Seat(seat, 0);
        }
    }

    static void Vacate(int seat)
    {
        if (InSeat(seat) is > 0 and var pilot && GetPilotUnlock(pilot) < 1)
            Seat(seat, 0);
    }
}

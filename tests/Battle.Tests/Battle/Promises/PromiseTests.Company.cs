/*
 * Lists what talents, wings, pilots, drones, gear and items promise: each entry joins a setup, a
 * measurement on a Flown and the figure to expect. The setups write to the saved state and so
 * belong before the battle is entered, where Flown's constructor runs the action it is given. The
 * measurements run inside the battle and reach the ship through Flown's static Ship and Gun. Small
 * builders such as Talent, Wing and Squad make the entries, and AfterSuper, InWave and DroneAlone
 * bring a battle into the state that is to be measured, then hand it on.
 */
using static Torvane.ExpertItemId;
using static Torvane.TalentID;

namespace Torvane;

/// <summary>Talents, wings, pilots, drones, gear and items.</summary>
public static partial class PromiseTests
{
    /// <summary>
    /// Built anew on each read. The figures of the drone skins are worked out then, while setups
    /// and measurements wait until they are called.
    /// </summary>
    static IEnumerable<Promise> Company =>
    [
        Talent(SUPER_TIME, SuperTime, 1.8),
        Talent(SHIELD_TIME, ShieldTime, 1.8),
        Talent(BOMB_DAMAGE, Bombed, 1.25),
        Talent(DAMAGE, static flown => flown.Damage(), 1.2),
        Talent(DRONE_TIME, DroneTime, 22 / 14d),
        Talent(DRONE_DAMAGE, static flown => DroneAlone(flown, 1).DamageToMany(), 1.2),
        Talent(POWER_UP, static _ => Flown.Gun.levelBull, 4),

        Wing("It hits harder", SuperWings.Halloween, static flown => flown.Super().Damage(), 1.2),
        Wing("It lasts longer", SuperWings.Angel, SuperTime, 1.2),
        Wing("Three stars", SuperWings.Dragon, SuperTime, 1.6, stars: 3),
        Wing("A shield at its beginning", SuperWings.Hawk, static flown => flown.Seconds(IsSafe, UseSuper), 8),
        Wing("Flickering", SuperWings.Eggbit, static flown => flown.Seconds(IsSafe, UseSuper), 5),
        Wing("A golden ship", SuperWings.Golden, static flown => AfterSuper(flown).ShotsToFall(), 2),
        Wing("More power", SuperWings.Carnival, static flown => { AfterSuper(flown); return Flown.Gun.levelBull; }, 2),
        Wing("A field of fire", SuperWings.XFire, static flown => AfterSuper(flown).DamageToMany(), 17),
        Wing("A ship to catch", SuperWings.Transform, static flown => { AfterSuper(flown); return Scenes.FindAll<BonusController>().Count; }, 1),
        Wing("A shield at its end", SuperWings.Shield, static flown => AfterSuper(flown).Seconds(IsSafe), 8),
        Wing("Frozen enemies", SuperWings.Infinity, static flown =>
        {
            // The enemy has to stand before the Super Power begins, since the time it is held is
            // counted from the moment the power has ended.
            var enemy = StandingEnemy.Stand(3, 5);
            return AfterSuper(flown).Seconds(() => enemy.eFly.isHeld);
        }, 6),

        Captain("Drone damage", 2, static flown => DroneAlone(flown, 1).DamageToMany(), 1.204),
        Captain("Damage", 3, static flown => flown.Damage(), 1.117),
        Captain("Drone time", 8, DroneTime, 20.8 / 14),
        Captain("Shield", 13, ShieldTime, 13.4 / 10),
        Captain("Bomb damage", 14, Bombed, 1.34),
        Captain("Super Power", 15, SuperTime, 12.9 / 10),

        Squad(PilotSquad.Ranger, static _ => Flown.Gun.levelBull, 1),
        Squad(PilotSquad.Mega, static flown => flown.ShotsToFall(), 2),
        Squad(PilotSquad.BigBoy, static flown => flown.Cleared(), 2),

        // The thirteenth only strikes back.
        .. Enumerable.Range(1, DroneTemplates.Count).Where(static drone => drone != 13).Select(DroneSkin),

        new("Super On Cloak", Battle.Campaign, static () => Fit(BattleGearType.BAR, BattleGearType.DMG), static flown =>
        {
            // The super state must be on before Seconds is called, as no action is passed to begin
            // it; otherwise the result would be about 0.
            for (var i = 0; i < 30; i++)
                Flown.Gun.LevelBullUp(1);
            return flown.Seconds(static () => Flown.Gun.super);
        }, 5),
        new("EMP On Super", Battle.Campaign, static () => Fit(BattleGearType.BAR), static flown =>
        {
            var enemy = StandingEnemy.Stand(0, 2);
            return flown.Seconds(() => enemy.curEmpDur > 0, UseSuper);
        }, 5),

        Item(GoldBag, static _ => GameManager.Instance.GoldOfWin(false)
            - GameManager.GoldOfLevel(GameManager.levelScene, GameManager.difficultLevelCampaign, isReplay: false), 800),
        Item(Charger, static flown => InWave(flown).Damage(), 1.22),
        Item(Chronoshpere, static flown => InWave(flown).ShotsToFall(), 2),
        Item(DefenceMatrix, static flown => InWave(flown).ShotsToFall(), 8),
        Item(OrbitalShield, static flown => InWave(flown).ShotsToFall(), 10),
    ];

    /// <summary>
    /// The talent is written at its top level, so the figure is that of the last step and not of
    /// the first.
    /// </summary>
    static Promise Talent(TalentID talent, Func<Flown, double> measure, double times) =>
        new($"Talent {talent}", Battle.Campaign, () => DecodeData.Set(GAMESTATE.TALENT_LEVEL + talent, Talents.TopOf(talent)), measure, times);

    /// <summary>
    /// Wings count from 1 in the saved state and from 0 when equipped: wing 7 is stored under 7 and
    /// worn as 6. The stars are written even when they are 0.
    /// </summary>
    static Promise Wing(string what, int wing, Func<Flown, double> measure, double times, int stars = 0) =>
        new($"{what}, wing {wing}", Battle.Campaign, () =>
        {
            DecodeData.Set(GAMESTATE.SUPER_WING + wing, 1);
            DecodeData.Set(GAMESTATE.SUPER_WING_STAR + wing, stars);
            ItemManager.SetSuperWingEquip(1, wing - 1);
        }, measure, times);

    /// <summary>The best one for it, at his highest level.</summary>
    static Promise Captain(string what, int skill, Func<Flown, double> measure, double times) =>
        new($"{what}, captain", Battle.Campaign,
            () => Seat(PilotManager.Captain, Enumerable.Range(1, SyncDataUtil.MAX_PILOT).First(pilot => SOPilot.Of(pilot).SkillIds[0] == skill)),
            measure, times);

    /// <summary>
    /// Seats the members in the order in which Members gives them and unlocks both seats beside the
    /// captain. Beside passes a null measure and uses nothing but the Take of the result.
    /// </summary>
    static Promise Squad(PilotSquad squad, Func<Flown, double> measure, double times) =>
        new($"Squad {squad}", Battle.Campaign, () =>
        {
            var pilots = SOPilot.Members(squad);
            for (var seat = 0; seat < pilots.Length; seat++)
                Seat(seat, pilots[seat]);
            PilotManager.SetCoPilotUnlock(1, 1);
            PilotManager.SetCoPilotUnlock(2, 1);
            PilotManager.SetSquadUnlock((int)squad, 1);
        }, measure, times);

    static Promise Item(ExpertItemId item, Func<Flown, double> measure, double times) =>
        new($"{item}", Battle.Campaign,
            () => Inventory.AddItem(new() { id = (int)item, type = (int)ExpertItemRarity.Mythical, shipUsing = 1, slotUsing = 1 }, default, hack: true),
            measure, times);

    /// <summary>
    /// The key ends in the drone's number followed by the skin's, so drone 12 ends in 123. The
    /// figure comes from the game's own table, read as a percentage on top of 1.
    /// </summary>
    static Promise DroneSkin(int drone) =>
        new($"Skin 3 of drone {drone}", Battle.Campaign, () =>
        {
            DecodeData.Set($"{GAMESTATE.SKIN_DRONE}{drone}3", 1);
            ItemManager.SetDroneSkinActive(drone, 3);
        }, flown => DroneAlone(flown, drone).DamageToMany(), 1 + MiniShipController.SkinDamage(drone, 3, 0) / 100);

    /// <summary>
    /// Unlocks the pilot and gives him the total experience of the highest level before he is
    /// seated, so his skills are measured at their strongest.
    /// </summary>
    static void Seat(int seat, int pilot)
    {
        PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
        PilotManager.SetPilotEXP(pilot, PilotManager.GetPilotTotalExp(PilotManager.MostLevel), "");
        PilotManager.Seat(seat, pilot);
    }

    /// <summary>
    /// Writes level 10 straight into the stored values, without any upgrade being bought.
    /// </summary>
    static void Fit(params BattleGearType[] gears)
    {
        foreach (var gear in gears)
            WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", 0, gear), 10);
    }

    static void UseSuper() => Flown.Ship.SuperPower(true, 0, 0);

    static bool IsSafe() => Flown.Ship.SafeLife;

    /// <summary>
    /// Serves as a measurement, and in AfterSuper as a way to let the power run out.
    /// </summary>
    static double SuperTime(Flown flown) => flown.Seconds(static () => Flown.Gun.super, UseSuper);

    static double ShieldTime(Flown flown) => flown.Seconds(static () => ItemManager.isInvi, static () => ItemInGamePlay.Instance.InviClick(true));

    /// <summary>
    /// ShowDrone counts from 0 and Drone from 1, so both calls mean the same one.
    /// </summary>
    static double DroneTime(Flown flown) =>
        flown.Seconds(static () => MiniShipManager.Drone(1).Host.Active, static () => BonusMiniController.ShowDrone(0));

    static double Bombed(Flown flown)
    {
        var boss = StandingEnemy.Stand(3, 3, isBoss: true);
        // The time is thrown away. Seconds is used to drop the bomb and run the battle until the
        // boss first loses health; what he has lost by then is the result.
        flown.Seconds(() => boss.hp == boss.maxHp, static () => ItemInGamePlay.Instance.BoomClick(true, false));
        return StandingEnemy.Lost(boss);
    }

    /// <summary>When the Super Power has ended.</summary>
    static Flown AfterSuper(Flown flown)
    {
        SuperTime(flown);
        return flown;
    }

    /// <summary>When the items have met the tenth wave.</summary>
    static Flown InWave(Flown flown)
    {
        const int Tenth = 9;
        // The level's host is switched off by Flown's constructor, so the wave is set and
        // announced by hand. Index 9 is the tenth wave, as they count from 0.
        LevelManager.Instance.waveIndex = Tenth;
        GameManager.Instance.OnLevelWaveChanged(Tenth);
        // Gives the items a little over five seconds to act on the new wave before anything is
        // measured.
        flown.Fly(5.1);
        return flown;
    }

    /// <summary>A drone fires, and the ship does not.</summary>
    static Flown DroneAlone(Flown flown, int drone)
    {
        // With the gun banned, the damage that is measured afterwards is not mixed with the ship's
        // own. Drones count from 1 here and from 0 in ShowDrone.
        Flown.Gun.shootBanned = true;
        BonusMiniController.ShowDrone(drone - 1);
        return flown;
    }
}

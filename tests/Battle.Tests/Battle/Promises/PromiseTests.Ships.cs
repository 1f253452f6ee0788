using static Torvane.ShipCostume;

namespace Torvane;

/// <summary>What makes ships stronger, their skins, augments and costumes.</summary>
public static partial class PromiseTests
{
    static IEnumerable<Promise> Ships =>
    [
        .. ShipModel.All.SelectMany(static model => OfEachShip(model.Number)),

        // What only some skins have; beside that they hit harder, as all do.
        Skin("Its fan shuts", 2, 4, static flown => flown.Damage(), 1.75),
        Skin("Its guns aim by themselves", 3, 6, static flown => flown.DamageToMany(), 1.81),
        Skin("A heavy missile explodes", 4, 4, static flown => flown.DamageToMany(), 1.63),
        Skin("Its side shots bounce", 5, 4, static flown => flown.DamageToMany(), 1.92),
        Skin("A razor cuts", 6, 4, static flown => flown.Damage(), 1.4),
        Skin("Ricochets", 8, 5, static flown => flown.DamageToMany(), 1.41),
        Skin("Lightning leaps on from its beams", 10, 4, static flown => flown.DamageToMany(), 1.22),
        Skin("Blasts of ice and fire", 11, 4, static flown => flown.DamageToMany(), 2.8),
        Skin("Electric bolts", 12, 4, static flown => flown.Evolved().Damage(), 2.7),
        Skin("Its blades throw lightning", 13, 4, static flown => flown.Super().DamageToMany(), 1.23),
        Skin("Scales feed its breath", 14, 1, static flown => flown.UnderFire().DamageToMany(), 1.77),
        Skin("Its horns hurl lightning", 14, 4, static flown => flown.Evolved().DamageToMany(), 3.1),

        Skin("Augment: storms", 13, 4, static flown => flown.Super().Damage(), 1.3, isAugmented: true),
        Skin("Augment: claws", 14, 4, static flown => flown.UnderFire().DamageToMany(), 1.5, isAugmented: true),

        Costume(DRAGONFIRE, 14, static flown => flown.Survives(static () => Flown.Ship.AddTempInFrame(1)), 1),
        Costume(SUMMER25, 2, static flown => flown.Evolved().Survives(static () => Flown.Ship.TakeHit(null, 0, "")), 1),
        Costume(ZEL25, 3, static flown => flown.Evolved().DamageToMany(), 1.47),
        Costume(VALENTINE25, 4, static flown => flown.Damage(), 1.58, evolves: 2),

        new("Golden ship", Battle.Tide, static () => ZarozedManager.SetZarozedShipLv(0, 4, TypeZarozedShip.GOLDEN),
            static flown => flown.Golden().Damage(), 1.2),
    ];

    static IEnumerable<Promise> OfEachShip(int ship)
    {
        const int Plain = 3;
        yield return new($"Ten levels of power, ship {ship}", Battle.Campaign, () => DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, 10),
            static flown => flown.Damage(), 1.5, ship);
        yield return new($"Evolved ships, ship {ship}", Battle.Campaign, () =>
        {
            foreach (var other in ShipModel.All)
                ItemManager.SetShipUnlockEvolve(other.Number, other.Number == ship ? 0 : 3);
        }, static flown => flown.Damage(), 1 + 0.005 * 3 * (SyncDataUtil.MAX_SHIP - 1), ship);
        yield return Skin("It hits harder", ship, Plain, static flown => flown.Damage(), 1 + PlayerController.SkinDamage(ship, Plain, 0) / 100);
    }

    static Promise Skin(string what, int ship, int skin, Func<Flown, double> measure, double times, bool isAugmented = false) =>
        new($"{what}, ship {ship}, skin {skin}", Battle.Campaign, () =>
        {
            DecodeData.Set($"{GAMESTATE.SKIN}{ship}{skin}", 1);
            ItemManager.SetSkinActive(ship, skin);
            ItemManager.SetShipSkinAugment(ship, skin, isAugmented);
        }, measure, times, ship);

    static Promise Costume(ShipCostume costume, int ship, Func<Flown, double> measure, double times, int evolves = 0) =>
        new($"{costume}, ship {ship}", Battle.Campaign, () =>
        {
            ItemManager.SetShipUnlockEvolve(ship, evolves);
            ItemManager.SetShipCostume(ship, (int)costume, 1);
            ItemManager.SetShipCostumeUsing(ship, (int)costume);
        }, measure, times, ship);
}

namespace Torvane;

/// <summary>The packs that are offered as the sale of the day; the number is stored.</summary>
public enum SalePackType
{
    GunPack, MythicalPack, UltraPack, OfferPack, DroneTicket, FlowShip, LaserShip, ArrangeShip, ThroughShip, LegendaryPack,
    X2InappGold, KingPack, X2InappCrystal, PirateKing, SuperShip, MillionairePack, Terminator, GoldCardPack, CardBronzeDamage,
    CardSilverDamage, CardGoldDamage, CardBronzePower, CardSilverPower, CardGoldPower, CardBronzeSuper, CardSilverSuper,
    CardGoldSuper, GoldPack1, GoldPack2, PackStone1, PackStone2, PackStone3, PackStone4, PackStone5, PackStone6, PackStone7,
    PackStone8, PackStone9, PackStone10,
}

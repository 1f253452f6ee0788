namespace Torvane;

/// <summary>The mission of a ship once more, harder, for who owns a skin of it.</summary>
sealed class SkinMissionMode : MissionMode
{
    protected override int Hardness => 1;

    protected override string Number => "S" + base.Number;

    protected override IEnumerable<PackItem> Prizes => [UILevelSpecial.RewardOf(ItemManager.levelSpecial, isSkin: true)];

    protected override Color Light => Ink.Gold;

    public override bool HasBombers => true;

    public override float HealthFactor(Enemy enemy) => base.HealthFactor(enemy) * 1.15f;

    public override void Lend(Player ship) => ItemManager.startShip = ItemManager.levelSpecial - 1;
}

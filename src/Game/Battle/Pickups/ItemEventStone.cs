namespace Torvane;

/// <summary>A stone of the stone event: of the kind that the player lacks, and how many he has. No ship can use it.</summary>
public class ItemEventStone : HomingPickup
{
    public SpriteRenderer picture;
    public Label count;

    int kind;

    protected override void OnEnabled()
    {
        base.OnEnabled();
        kind = Math.Max(1, UIEventStone.Wanted());
        picture.Picture = RewardLook.Of(TypeRewardAll.EVOLVE_STONE_1 + kind - 1).Icon;
        count.Text = UIEventStone.CountOf(kind);
    }

    protected override void Grant()
    {
        PlayTaken(1);
        ItemManager.SetMiniEventStone(kind, 1);
        Battle.eventStones++;
    }
}

namespace Torvane;

/// <summary>A coin of the running event. It flies to the counter by itself.</summary>
public sealed class BonusEvent : Component
{
    const float FlightTime = 1.5f;
    const int Pictures = 3;

    static readonly Vector2 posReturn = new(3, -6);

    public SpriteRenderer sprItem;
    public Picture[] listItem = [];

    protected override void OnEnabled()
    {
        sprItem.Picture = listItem[Rand.Range(0, Pictures)];
        Transform.MoveTo(posReturn, FlightTime).With(Ease.Linear).Then(Arrive);
    }

    void Arrive()
    {
        UIGameplay.instance?.UpdateTotalEventCoin(1);
        PoolUtils.Despawn(Transform, true);
    }
}

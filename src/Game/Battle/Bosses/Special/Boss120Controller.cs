namespace Torvane;

/// <summary>Begins a little small; at half of its health its animator is told to hurry, and it grows.</summary>
public sealed class Boss120Controller : Component
{
    const float Small = 0.8f, Grown = 0.9f;

    public Enemy enemy;
    public Transform bossTrans;
    public Animator animBoss;                     // hears of it as "IsSpeed"
    public bool isChangeState;                    // once and for all

    protected override void OnBegin() => bossTrans.LocalScale = new(Small);

    protected override void OnFrame()
    {
        if (isChangeState || enemy == null || animBoss == null || enemy.health > 0.5f * enemy.maxHp)
            return;
        isChangeState = true;
        animBoss.Set("IsSpeed", true);
        After(1, () => bossTrans?.ScaleTo(Grown, 0.3f));
    }
}

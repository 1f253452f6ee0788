/*
 * Runs one guard through three states: OnAppear restores its health and slides it to its anchor,
 * the end of that slide opens the Attack state, and Dead hides it until the next OnAppear. Its own
 * frames make it wander, while the shots come from outside through Attack.
 */
namespace Torvane.YRD.Boss;

/// <summary>One of the two that guard a boss: it comes in beside him, wanders, and shoots when its turn comes.</summary>
public sealed class TinySnowman : Component
{
    public enum State { Appear, Attack, Dead }

    const float EntryHeight = 2.5f, EntryTime = 0.85f, Range = 1.25f, Speed = 0.65f;

    public QorBaseShot weapon;
    public Enemy enemyComponent;
    public readonly MoveRandomly moveRandomly = new();
    public float health = 1500;
    public State currentState;

    public bool IsDead => currentState == State.Dead;

    public void Init()
    {
        enemyComponent.maxHp = enemyComponent.hp = health;
        enemyComponent.EnableHealthBar();
        enemyComponent.UpdateHealthBar();
    }

    public void OnAppear(Vector2 anchorPoint)
    {
        Init();
        Host.SetActive(true);
        currentState = State.Appear;
        // An entry still under way would pull against the new one.
        Tweens.Stop(Transform);
        Transform.LocalPosition = new(0, EntryHeight);
        Transform.LocalMoveTo(anchorPoint, EntryTime).With(Ease.InOutQuad).Then(() =>
        {
            // Done on arrival, because the wandering takes the place where the guard is now as its
            // centre.
            moveRandomly.Init(Transform, Range, Speed);
            currentState = State.Attack;
        });
    }

    public void Attack()
    {
        // A guard still coming in, or dead, lets its turn pass without a shot.
        if (currentState == State.Attack)
            weapon.Shot();
    }

    public void Dead()
    {
        if (IsDead)
            return;
        currentState = State.Dead;
        Tweens.Stop(Transform);
        Host.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (currentState == State.Attack)
            moveRandomly.OnUpdate(Transform);
    }
}

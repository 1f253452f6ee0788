namespace Torvane;

/// <summary>The gun of an enemy that fires, and appears elsewhere. Its animation tells it when.</summary>
public sealed class EnemyGunCtr : Component
{
    public QorBaseShot qorShot;
    public Animator anim;
    public EnemyFly enemFly;

    public void SetAnim(int index) => anim.Set("Attack", index);

    public void StartShot() => qorShot.Shot();

    public void Next() => enemFly.MoveTele();
}

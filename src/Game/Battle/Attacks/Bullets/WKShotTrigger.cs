namespace Torvane;

/// <summary>Fires a shot when it is told to, and may end its enemy with it.</summary>
public class WKShotTrigger : Component
{
    public QorBaseShot shot;
    public Enemy desOnFire;
    public float desDelay;
    public Collider desCol;                       // cannot be hit between the shot and the end
    public List<SceneObject> disableOnFire = [];
    public float[] randomSpeed = [];              // [least, most] of its clips
    public Animator anim;

    protected override void OnEnabled()
    {
        desCol?.On = true;
        foreach (var thing in disableOnFire)
            thing.SetActive(true);
        if (randomSpeed.Length == 2 && anim != null)
            anim.Speed = randomSpeed.GetRandomWithin();
    }

    protected override void OnDisabled() => CancelAll();

    public void Fire()
    {
        shot.Shot();
        foreach (var thing in disableOnFire)
            thing.SetActive(false);
        if (desOnFire == null)
            return;
        if (desDelay <= 0)
        {
            desOnFire.Des();
            return;
        }
        desCol?.On = false;
        After(desDelay, desOnFire.Des);
    }
}

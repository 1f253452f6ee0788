namespace Torvane;

/// <summary>Tells a roamer what the clips of its gun have come to, and shakes the gun while it holds its beam.</summary>
public class PupbleEneAnimCtr : Component
{
    const float ShakePause = 0.005f, ShotPause = 2;

    public EnemyPupple enePupble;
    public Vector2 direction = new(0, 1);
    public float distance = 0.03f;

    Vector2 oriPos;

    public void StopLookAtChar()
    {
        Run(ShakObject());
        enePupble.StopLookChar();
    }

    public void EndLaser()
    {
        HaltAll();
        Transform.LocalPosition = oriPos;
        enePupble.EndFireLaser();
    }

    public void StartShotBullet() => enePupble.FireBullet();

    public void EndShootBullet() => enePupble.EndFireBullet();

    /// <summary>For one that leaps: it fires, and rests before it leaps on.</summary>
    public void GunShotRandom()
    {
        enePupble.anim.Set("stateMoveRandom", 0);
        enePupble.FireBullet();
        After(ShotPause, MoveRandom);
    }

    public void MoveRandom()
    {
        enePupble.anim.Set("stateMoveRandom", 2);
        enePupble.EndFireBullet();
    }

    protected override void OnWake() => oriPos = Transform.LocalPosition;

    protected override void OnDisabled()
    {
        CancelAll();
        Transform.LocalPosition = oriPos;
    }

    IEnumerator<Wait> ShakObject()
    {
        for (var isUp = true; ; isUp = !isUp)
        {
            Transform.LocalPosition = oriPos + direction * (isUp ? distance : -distance);
            yield return ShakePause;
        }
    }
}

namespace Torvane;

public enum TypeBelvedere { Laser, Shot }

/// <summary>A turret with a head that turns all the time. One kind fires rings; the other slows down, charges, and sweeps the field with a beam.</summary>
public class BelvedereEnemy : Component
{
    const float PerSecond = 60, SlowSpeed = 0.5f, ShakePause = 0.015f, HeldPause = 0.25f;

    public TypeBelvedere type;
    public Transform gunHead;
    public bool isRotateGun = true;
    public float rotateSpeed = 5;                 // degrees in a sixtieth of a second
    public float delayTimeStartShot = 5, timeLoopShot = 5;
    public float distance = 0.03f;                // of the shaking while it fires
    public Vector2 direction = new(0, 1);
    public Animator anim;
    public QorCircleShot shot;

    float oriSpeed;
    Vector2 oriPos;
    Transform shaken;

    public void Shot()
    {
        shot.Shot();
        After(timeLoopShot, Shot);
    }

    public void PrepareLaserGun()
    {
        if (Get<Enemy>() is { isHelpless: true })
        {
            After(HeldPause, PrepareLaserGun);
            return;
        }
        rotateSpeed = SlowSpeed;
        anim.Play("BelvedereAnim", 0);
    }

    /// <summary>The charge is over.</summary>
    public void StartLaserGun()
    {
        isRotateGun = true;
        shaken = anim.Transform;
        oriPos = shaken.LocalPosition;
        Run(ShakObject());
    }

    /// <summary>The beam goes out, and the next one is due.</summary>
    public void EndLaserGun()
    {
        rotateSpeed = oriSpeed;
        HaltAll();
        shaken.LocalPosition = oriPos;
        anim.Play("BelvedereAnimAtackLaser", 0);
        After(timeLoopShot, PrepareLaserGun);
    }

    protected override void OnEnabled()
    {
        oriSpeed = rotateSpeed;
        After(delayTimeStartShot, type == TypeBelvedere.Laser ? PrepareLaserGun : Shot);
    }

    protected override void OnDisabled()
    {
        CancelAll();
        rotateSpeed = oriSpeed;
        if (shaken != null)
            shaken.LocalPosition = oriPos;
    }

    protected override void OnFrame()
    {
        if (isRotateGun && !EnemyPupple.IsFrozen(this))
            gunHead.LocalRotation += rotateSpeed * PerSecond * Time.Delta;
    }

    IEnumerator<Wait> ShakObject()
    {
        for (var isUp = true; ; isUp = !isUp)
        {
            shaken.LocalPosition = oriPos + direction * (isUp ? distance : -distance);
            yield return ShakePause;
        }
    }
}

namespace Torvane;

/// <summary>The fire animation of a barrel: it is kicked back, comes home, and its shot goes off.</summary>
public class WKAnimFire : WKAnimBase
{
    public Animator anim;                         // plays this state
    public WKSimpleAnimGroup animGroup;           // and so do these
    public string animId, animFirePostfix = "_Fire";

    public Vector2 from, to;                      // where the kick leaves it, and where it rests
    public Transform targetSub;                   // a second part of the barrel
    public Vector2 fromSub, toSub;
    public float duration = 1;
    public float shotDelayMult = 1;               // the boss's haste

    public QorBaseShot shot;
    public string shotPath;                       // of one on the boss, where there is no shot here

    Tween twn, twnSub;
    bool isPlaying;

    bool IsLoaded => shot != null ? shot.Host.Active : string.IsNullOrEmpty(shotPath) || owner.GetShot(shotPath) is { Host.Active: true };

    /// <summary>The kick alone.</summary>
    public void Recoil()
    {
        if (!string.IsNullOrEmpty(animId))
        {
            anim?.Play(animId + animFirePostfix, 0);
            animGroup?.Play(animId + animFirePostfix);
        }
        if (from == to)
            return;
        twn.Stop();
        target.LocalPosition = from;
        twn = target.LocalMoveTo(to, duration * shotDelayMult).Then(OnCompleteTween);
        if (targetSub == null)
            return;
        twnSub.Stop();
        targetSub.LocalPosition = fromSub;
        twnSub = targetSub.LocalMoveTo(toSub, duration * shotDelayMult);
    }

    public override void Stop(bool kill)
    {
        if (kill)
        {
            twn.Stop();
            twnSub.Stop();
        }
        isPlaying = false;
    }

    protected override void _Play()
    {
        if (!target.Host.Active || !On || GameManager.state != GameManager.State.Playing || owner is { owner.isJumping: true } || !IsLoaded)
            return;
        base._Play();
        Stop(true);
        isPlaying = true;
        Recoil();
        if (shot != null)
            owner.OnFireShot(shot);
        else if (!string.IsNullOrEmpty(shotPath))
            owner.OnFirePath(shotPath);
    }

    void OnCompleteTween()
    {
        if (isPlaying && (loop || _loops != 0))
            _Play();
    }
}

namespace Torvane;

/// <summary>
/// A blast that charges on a boss and takes the player's ship with it, invulnerable or not. Whoever ends the boss in time calls it off; once
/// it has gone off the ship dies a moment later.
/// </summary>
public sealed class WKForceKillExplosion : Component
{
    const float DeathDelay = 0.2f;
    const int Halloween = 2;

    public Particles fxHalloween, fxNova; // one of the two, by the season
    public Particles fxCharge, fxExplosion;
    public WKAttachTransform attacher;
    public Enemy attachedEnemy;
    public float chargeDur = 1.5f;
    public Sound[] acCharge = ["Charge Blast"], acExplode = ["Boss Explosion"];
    public bool hasTarget;

    Routine corPlay;

    bool IsEnemyDead => attachedEnemy != null && attachedEnemy.hp <= 0;

    protected override void OnFrame()
    {
        var isThere = attacher != null && attacher.target is { Host.Active: true } && !IsEnemyDead;
        if (hasTarget && !isThere)
            Stop();
        hasTarget = isThere;
    }

    public void Play(Action callback)
    {
        Halt(corPlay);
        corPlay = Run(CorPlay(callback));
    }

    public void Stop()
    {
        StopFxCharge();
        Halt(corPlay);
    }

    public void Explode(Action callback)
    {
        StopFxCharge();
        var isHalloween = UpdateProfileBehaviour.config.theme == Halloween;
        fxHalloween.Host.SetActive(isHalloween);
        fxNova.Host.SetActive(!isHalloween);
        if (CameraFollow.Instance != null)
            CameraFollow.Instance.ShakeCamera(invulnerable: false, strength: 0.6f);
        SoundManager.instance.PlaySoundFx(acExplode);
        fxExplosion.Play();
        callback?.Invoke();
    }

    public void StopFxCharge()
    {
        if (!fxCharge.IsPlaying)
            return;
        fxCharge.Stop();
        fxCharge.Clear();
    }

    IEnumerator<Wait> CorPlay(Action callback)
    {
        SoundManager.instance.PlaySoundFx(acCharge);
        fxCharge.Play();
        yield return chargeDur;
        Explode(callback);
        Run(CorDie());
    }

    IEnumerator<Wait> CorDie()
    {
        yield return DeathDelay;
        if (Player.Instance != null)
            Player.Instance.Die(true, "ForceKillExplosion " + Host.Name);
    }
}

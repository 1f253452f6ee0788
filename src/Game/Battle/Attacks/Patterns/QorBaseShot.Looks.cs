/*
 * PlayFx sets off flash, sound, recoil and firing animation, once per shot or per bullet as
 * eachBulletHasFx says. WakeLooks notes the rest positions of pivot and barrel, to which both
 * return. ShotBullet turns the pivot towards its angle, and OnLateFrame turns it back once the
 * shot is over.
 */
namespace Torvane;

/// <summary>What is seen and heard of a gun when it fires.</summary>
public abstract partial class QorBaseShot
{
    double shotAudioFreeAt;
    Tween twnBarrelRecoil;

    /// <summary>Its sound has played so shortly ago that it does not begin again.</summary>
    public bool isShotAudioPlaying => Time.Now < shotAudioFreeAt;

    protected override void OnLateFrame()
    {
        if (gunPivot != null && !_Shooting && gunPivot.LocalRotation != defaultPivot)
            gunPivot.LocalRotation = TurnTowards(gunPivot.LocalRotation, defaultPivot);
    }

    public virtual void PlayFx()
    {
        if (muzzleFlash != null)
            muzzleFlash.Play();
        foreach (var flash in muzzleFlashSubs)
            flash.Play(false);
        PlayShotAudio();
        if (recoilCtrl != null && recoilDistance != 0)
            recoilCtrl.Recoil(Transform.Up * recoilDistance);
        if (tBarrel != null)
        {
            // A recoil still running is stopped and the barrel set from its rest position, so
            // quick fire does not push it farther back each time.
            twnBarrelRecoil.Stop();
            tBarrel.LocalPosition = barrelOriPos + barrelRecoilDir;
            twnBarrelRecoil = tBarrel.LocalMoveTo(barrelOriPos, barrelRecoilDur);
        }
        else if (animFire != null)
            animFire.Recoil();
        if (anim != null && !string.IsNullOrEmpty(firingAnim))
            anim.Play(firingAnim, 0);
    }

    void WakeLooks()
    {
        if (gunPivot != null)
            defaultPivot = gunPivot.LocalRotation;
        // A rest position of about zero counts as not set and is read from the barrel.
        if (tBarrel != null && barrelOriPos.LengthSquared() < 1e-10f)
            barrelOriPos = tBarrel.LocalPosition;
        if (muzzleFlash != null || prefabMuzzleFlash == null)
            return;
        var flash = prefabMuzzleFlash.Make(Vector2.Zero, 0, muzzleContainer != null ? muzzleContainer : Transform);
        flash.SetActive(true);
        muzzleFlash = flash.InChildren<Particles>(inactive: true);
    }

    void PlayShotAudio()
    {
        // A clip plays every time; only the shotAudio source keeps the minimum gap.
        if (shotAudioClip != null)
            SoundManager.instance.PlaySoundFx(shotAudioClip, shotAudioVolume);
        else if (shotAudio != null && !isShotAudioPlaying)
        {
            shotAudio.Play();
            shotAudioFreeAt = Time.Now + shotAudioMinGap;
        }
    }

    /// <summary>
    /// Goes a share of the shortest way, so it slows as it nears: at a speed of 6 and 60 frames a
    /// second, a tenth per call. The cap at 1 stops a long frame from overshooting.
    /// </summary>
    float TurnTowards(float from, float to) => from + QorUtil.GetShortestTurn(from, to) * Math.Min(1, Time.Delta * pivotSyncSpeed);
}

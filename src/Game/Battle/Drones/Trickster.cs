/*
 * Sweeps a beam from a loop of its own and ends its life with an explosion. Tune sets the beam and
 * starts FireOnAndOn, which waits for each Fire to end before the next pause. When time is up the
 * base class calls Expire in every frame; the first call stops the routines and sends the drone
 * up, or sets it off at once if it is high already. Explode then disables the object, which frees
 * its slot through OnDisabled.
 */
namespace Torvane;

/// <summary>Drone 8: a beam that sweeps for a second. When its time is up, it dives at the enemies and goes off.</summary>
public sealed class Trickster : MiniShipController
{
    const float First = 2, Sweep = 1, Slant = 5;
    const float DiveTime = 1, DivesBelow = 1;

    static readonly float[] damages = [6.7f, 7.8f, 8.9f, 10, 11.1f, 12.1f, 13.2f, 14.3f, 15.4f, 16.5f, 17.6f];

    public BulletDrone8 beam;
    public LineRenderer line;
    public BoxCollider box;
    public Particles trailFx;

    Routine loop;
    bool isFly8;

    protected override float[] Damages => damages;

    protected override void OnEnabled()
    {
        // Left on from the last life, it would make Expire return at once, and the drone would
        // never go.
        isFly8 = false;
        base.OnEnabled();
    }

    protected override void OnDisabled()
    {
        // Comes before the base call, which puts the drone back in its place; a dive still running
        // could carry it off again.
        Tweens.Stop(Transform);
        base.OnDisabled();
        beam.Host.SetActive(false);
        trailFx.Stop();
    }

    protected override void Tune(int power)
    {
        // Infinity also outlasts the factor that CheckState applies afterwards, so the base
        // class's clock does not start Fire.
        shootDelay = float.PositiveInfinity; // it has a loop of its own
        beam.damage = damage;
        var width = 0.25f + 0.1f * State + (IsSupreme ? 0.3f : 0);
        line.Width = width;
        box.Size = box.Size with { X = width * 0.6f };
        Halt(loop);
        loop = Run(FireOnAndOn(1.5f - power / 20f));
    }

    protected override IEnumerator<Wait> Fire()
    {
        Play("Trickster");
        var slant = Player.Instance != null && Transform.Position.X < Player.Instance.Transform.Position.X ? -Slant : Slant;
        beam.Transform.LocalRotation = slant;
        beam.Host.SetActive(true);
        beam.Transform.LocalTurnTo(-slant, Sweep).With(Ease.InOutSine);
        yield return Sweep;
        beam.Host.SetActive(false);
    }

    protected override void Expire()
    {
        if (isFly8)
            return;
        isFly8 = true;
        HaltAll();
        beam.Host.SetActive(false);
        if (Transform.Position.Y > DivesBelow)
        {
            Explode();
            return;
        }
        trailFx.Play();
        // The base class skips Follow once time is up, so that does not pull against this move.
        Transform.MoveTo(new(Transform.Position.X, Rand.Range(4f, 5f)), DiveTime).With(Ease.InOutQuart).Then(Explode);
    }

    IEnumerator<Wait> FireOnAndOn(float pause)
    {
        yield return First;
        while (true)
        {
            yield return pause;
            if (GameManager.IsUndecided)
                yield return Run(Fire());
        }
    }

    void Explode()
    {
        var strength = 1 + levelPower / 10f;
        BulletController.SpawnImpact("FxEnemyBombDestroy", Transform.Position, 0, ImpactType.BulletImpact, false, 1);
        SoundManager.Instance.PlaySoundFx(GAMESTATE.SOUND_BOMB);
        CameraFollow.Instance?.ShakeCamera(invulnerable: false, duration: 0.5f, strength: 0.25f, vibrato: 5, randomness: 45);
        if (Battle.Mode.SweepShare > 0)
        {
            // Goes through a copy, since a hit may take its enemy out of the list, and a list that
            // changes amid foreach throws.
            foreach (var enemy in GameManager.aliveEnemies.ToArray())
                enemy.TakeDamageByLazer(75 * strength, 2 * strength, DamageType._NONE, 1);
            foreach (var stone in GameManager.aliveStones.ToArray())
                stone.TakeDamageByLaser(50 * strength, DamageType._NONE);
        }
        Host.SetActive(false);
    }
}

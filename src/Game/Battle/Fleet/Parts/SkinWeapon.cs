namespace Torvane;

/// <summary>
/// The weapons that a skin of ships 14 and 15 carries, fired by its clips. A clip may be cut short by anything: a hit, a new form, another ship. So which
/// clip the ship rests in is asked anew in each frame, and none has to end for the ship to be armed again.
/// </summary>
public abstract class SkinWeapon : Component
{
    protected const string Idle = "Idle", Firing = "Fire", Evolved = "Evolved";

    const float Sight = 15, Beam = 0.5f, LeastAhead = 1;
    const int NearOnesWhileFiring = 10;

    static readonly List<Hit> hits = [];

    public WKShipSkin shipSkin;
    public bool isIdle = true;

    /// <summary>The large weapon fires, and the others choose among more targets.</summary>
    public bool firingMain;

    /// <summary>How many of the nearest enemies a missile chooses from.</summary>
    public int homingCenterRandomRange = 3;

    PlayerController heard;

    protected bool IsPreview => shipSkin.isUI;

    protected PlayerController Gun => shipSkin.ctrl?.playerCtrl;

    protected bool IsBanned => IsPreview || Gun is not { GetShootBanned: false };

    /// <summary>From 0, 16 for the super power.</summary>
    protected int Level => Gun.GetLevelBull;

    /// <summary>The player's ship, and not one on show.</summary>
    protected Player Ship => IsPreview || Gun == null ? null : Gun.player;

    public bool isEvolving => Ship is { evolve_currentActiveTime: > 0 };

    /// <summary>It would rather not shoot now.</summary>
    protected virtual bool HoldsFire => false;

    string Rest => isEvolving ? Evolved : isIdle ? Idle : Firing;

    protected override void OnEnabled()
    {
        firingMain = false;
        isIdle = true;
        if (!IsPreview && (heard = Gun) != null)
            heard.onShootBanned += SetIdle;
    }

    protected override void OnDisabled()
    {
        if (heard != null)
            heard.onShootBanned -= SetIdle;
        heard = null;
    }

    protected override void OnFrame()
    {
        if (IsPreview)
            return;
        if (GameManager.hasInstance && GameManager.state is GameManager.State.Win or GameManager.State.GameOver)
            SetIdle(true); // nobody asks the gun any more
        GoToRest();
    }

    /// <summary>The gun is, or is no longer, forbidden to shoot.</summary>
    public void SetIdle(bool isIdle)
    {
        isIdle |= HoldsFire;
        if (this.isIdle == isIdle)
            return;
        this.isIdle = isIdle;
        if (isEvolving || Gun.isPlayingTransAnim)
            return;
        OnIdle();
        GoToRest();
    }

    protected virtual void OnIdle() { }

    /// <summary>What stands before the ship, else the nearest in its cone.</summary>
    protected static Transform FindAhead(Transform from, ConeObjectDetector2D cone)
    {
        Physics.CastCircle(from.Position, Beam, from.Up, Sight, cone.detectionLayer, hits);
        var nearest = new NearestTarget(cone.Transform.Position);
        foreach (var hit in hits)
            if (hit.Collider.GetEnemy(true) is { } enemy ? !enemy.isProtectedByThickCloud : hit.Collider.Get<Stone>() != null)
                Consider(hit.Collider);
        if (!nearest.IsOpen)
            foreach (var found in cone.Scan())
                Consider(found);
        return nearest.Found;

        void Consider(Collider found)
        {
            var at = found.Bounds.Center;
            if (at.Y > from.Position.Y + LeastAhead && GameManager.IsInsideScreen(at))
                nearest.Consider(found.Transform, found.GetEnemy(true));
        }
    }

    /// <param name="rndRng">Among how many it chooses; 0 is the usual number.</param>
    protected Transform FindNear(int rndRng)
    {
        if (GameManager.Instance is not { } battle)
            return null;
        var range = rndRng != 0 ? rndRng : firingMain ? NearOnesWhileFiring : homingCenterRandomRange;
        return battle.GetClosestEnemy(Transform.Position, range, true, true) is { } enemy
            ? enemy.VisualTransform
            : battle.GetClosestStone(Transform.Position, range)?.Transform;
    }

    void GoToRest()
    {
        if (shipSkin.anim is { State: Idle or Firing or Evolved } clips && clips.State != Rest && Gun is not { isPlayingTransAnim: true })
            clips.Play(Rest, 0);
    }
}

/*
 * Each frame compares the squared distance to the ship with rangeSqr and passes the result to
 * SetLink, which enters this webber in the ship's webbers or takes it out. Disabling unlinks as
 * well, so no entry outlives it.
 */
namespace Torvane;

/// <summary>Ties itself to the ship when that comes near, and slows it.</summary>
public class WKWebber : Component
{
    public float speedMult = 0.7f, range = 3;
    public float rangeSqr;
    public bool isLinked;
    public LineRenderer lrLink;

    PlayerController ship;                        // which it slows

    protected override void OnEnabled() => rangeSqr = range * range;

    protected override void OnFrame()
    {
        var ship = PlayerController.Instance;
        SetLink(ship != null && Vector2.DistanceSquared(ship.Transform.Position, Transform.Position) < rangeSqr);
        if (isLinked && lrLink != null)
            lrLink.Set(ship.Transform.Position, Transform.Position);
    }

    protected override void OnDisabled() => SetLink(false);

    public void SetLink(bool isOn)
    {
        // Acting only on a change keeps each Add paired with one Remove.
        if (isOn == isLinked)
            return;
        isLinked = isOn;
        if (lrLink != null)
            lrLink.Host.SetActive(isOn);
        if (!isOn)
        {
            // Taken from the ship it was added to, since PlayerController.Instance may by now be
            // null.
            ship.webbers.Remove(this);
            return;
        }
        (ship = PlayerController.Instance).webbers.Add(this);
        SoundManager.instance.PlaySoundFx("Infect", 0.5f, 0.5f);
    }
}

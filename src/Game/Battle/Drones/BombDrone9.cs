namespace Torvane;

/// <summary>Drifts to a place on its half of the field, and goes off. That of a duel lies where it was put, and whoever put it takes it away.</summary>
public sealed class BombDrone9 : Component
{
    const int Drone = 9, DuelSkin = 2;

    public float time = 1.3f;                     // from its throw to the blast
    public SpriteRenderer imgBullet;
    public bool isPVPSkin;                        // that of a duel

    float damage;

    public void SetInfo(float damage) => this.damage = damage;

    protected override void OnEnabled()
    {
        imgBullet.Picture = Atlas.Load("bullets/drone9",
            (isPVPSkin ? DuelSkin : MiniShipController.SkinInBattle(Drone)) is > 0 and var skin ? "skin" + skin : null);
        if (!isPVPSkin)
            Drift();
        Run(Explode());
    }

    void Drift()
    {
        var side = Transform.Position.X >= 0 ? 1 : -1;
        Vector2 posStay = new(side * Rand.Range(0f, 3f), Rand.Range(-2f, 5f));
        Transform.MoveTo(posStay, posStay.Y <= 0 ? 0.5f : 1).With(Ease.OutQuad);
    }

    IEnumerator<Wait> Explode()
    {
        yield return time;
        SoundManager.Instance.PlaySoundFx("Small Explosion 2");
        PoolUtils.Spawn<BombDrone9Explose>(isPVPSkin ? "BombDrone9PVPExplose" : "BombDrone9Explose", Transform.Position).SetInfo(damage);
        if (!isPVPSkin)
            PoolUtils.Despawn(Transform, false);
    }
}

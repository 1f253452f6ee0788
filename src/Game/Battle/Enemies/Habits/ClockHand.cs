namespace Torvane;

/// <summary>
/// A small clock whose hand leaps from quarter to quarter. Its lid is open only while the hand points down, to the left or to the right; then it
/// fires along the hand, and can be hurt.
/// </summary>
public sealed class ClockHand : Component
{
    const float FirstQuarter = 45, Leap = 0.22f, Aim = 0.45f, Stay = 0.55f;

    public Enemy enemy;
    public Transform face;
    public QorBaseShot shot;

    bool IsOpen => face.Up.Y > 0;

    [Template("Pools/EnemyHand")]
    static SceneObject Build() => EnemyTemplates.Busy("EnemyHand", "hand", static enemy =>
    {
        enemy.sprShield.Picture = Atlas.Load("enemies/hand-lid");
        enemy.objShield.Get<CircleCollider>().Radius = 0.36f;
        var face = enemy.wrapper.Find("Visual");
        var shot = new QorLinearShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 2, _BetweenDelay = 0.16f, _BulletSpeed = 3.2f,
            useLocalAngle = true, _InitialPooling = false, shotAudioClip = "Enemy Shot 1",
        };
        face.Host.Add(new SceneObject("Gun") { shot });
        return new ClockHand { enemy = enemy, face = face, shot = shot };
    });

    protected override void OnEnabled() => Run(Live());

    protected override void OnDisabled()
    {
        Tweens.Stop(face);
        face.LocalRotation = 0;
    }

    IEnumerator<Wait> Live()
    {
        yield return Rand.Range(0, Stay);
        for (var turn = FirstQuarter * (Rand.Range(0, 2) * 2 - 1); ; turn -= 90)
        {
            face.SpinTo(turn, Leap).With(Ease.OutBack);
            yield return Leap;
            if (IsOpen)
                enemy.disableShield();
            else
                enemy.enableShield();
            yield return Aim;
            if (IsOpen && GameManager.isPlaying && enemy.hp > 0 && !enemy.checkFrozen)
                shot.Shot();
            yield return Stay;
        }
    }
}

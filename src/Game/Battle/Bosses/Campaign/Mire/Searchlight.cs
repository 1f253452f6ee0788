/*
 * Turns a lamp, checks whether its beam touches the ship, and fires a locked-on volley at a ship
 * that stays in it. In each frame OnFrame first decides whether the lamp burns, then sets its
 * angle, lets Watch count the time in the light, and has Shine blend the colour. Watch and Shine
 * share lit, so Watch has to run first.
 */
namespace Torvane;

/// <summary>A lamp that sweeps the field. Whoever stays in its light is shot at, and nobody else.</summary>
sealed class Searchlight : Component
{
    const float Sweep = 34;                       // degrees that it swings to each side
    const float Patience = 0.6f, Between = 1.2f;  // seconds until it fires, and from then on

    static readonly Color calm = Color.White, alarmed = Color.Hex("#FF5A8A");

    public int phase, lastPhase;                  // in which it burns
    /// <summary>
    /// Speed of the sine's clock; a negative one mirrors the swing, so 0.9 and -0.9 make two lamps
    /// that cross.
    /// </summary>
    public float pace = 1;
    public float tracks;                          // degrees a second that it follows the ship by; 0 only swings
    public QorBaseShot shot;
    public SpriteRenderer light;
    public WKCircleCastLaser eye;

    /// <summary>
    /// 0 means unseen, above 0 counts towards the first shot, below 0 waits for the next.
    /// </summary>
    float clock, angle, lit;

    public static SceneObject Of(Searchlight lamp, string name)
    {
        lamp.shot = new QorLinearLockOnShot
        {
            _BulletPrefab = EnemyBulls.Needle, _BulletNum = 4, _BetweenDelay = 0.11f,
            _BulletSpeed = 4.6f, shotAudioClip = "Enemy Shot 1", shotAudioVolume = 0.7f,
        };
        lamp.light = new("bosses/pale-light") { Size = new(3.4f, 11), Order = 4, Look = new() { Additive = 1 }, Color = calm.Fade(0) };
        lamp.eye = new() { targetLayers = Layers.Mask(Layers.Player), width = 1.8f, length = 12 };
        return new(name) { lamp, lamp.shot, lamp.light, new SceneObject("Eye", turn: 180) { lamp.eye } };
    }

    protected override void OnFrame()
    {
        // Both phases are inclusive. The phase's first module must also take damage, so the lamp
        // stays dark until that phase can be fought.
        var isOn = InParents<WKBossController>() is { isDead: false, isJumping: false } boss && boss.currentPhase >= phase
            && boss.currentPhase <= lastPhase && boss.phaseObjects[boss.currentPhase][0].enableDamage;
        if (!isOn || GameManager.state != GameManager.State.Playing || PlayerController.Instance is not { } ship)
        {
            Shine(0);
            return;
        }
        clock += Time.Delta * pace;
        var toShip = QorUtil.GetShortestTurn(180, QorUtil.GetZangleFromTwoPosition(Transform.Position, ship.Transform.Position));
        // Tracking turns by a capped step: with 17 degrees a second and a frame of 0.02 seconds,
        // at most 0.34 degrees. Otherwise the angle is 34 degrees times the sine.
        angle = tracks > 0 ? angle + Math.Clamp(toShip - angle, -tracks * Time.Delta, tracks * Time.Delta) : Sweep * MathF.Sin(clock);
        Transform.Rotation = angle;
        Watch(eye.hits.Count > 0);
        Shine(1);
    }

    void Watch(bool sees)
    {
        // Leaving the beam even for one frame starts the full 0.6 seconds over.
        if (!sees)
        {
            lit = 0;
            return;
        }
        if (lit == 0)
            SoundManager.instance.PlaySoundFx("Lock On", 0.6f);
        lit += Time.Delta;
        if (lit < Patience)
            return;
        shot.Shot();
        // 0.6 - 1.2 = -0.6, so it takes 1.2 seconds to reach Patience again, and the warning
        // sound, tied to 0, isn't repeated at each volley.
        lit = Patience - Between;
    }

    void Shine(float to) => light.Color = Color.Lerp(light.Color, (lit != 0 ? alarmed : calm).Fade(to), Math.Min(1, 6 * Time.Delta));
}

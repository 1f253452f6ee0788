/*
 * Runs the crosshair as one shared object that is built on first use and then only switched on and
 * off. Show and Hide start its animations, and the end of the outro switches the root off. While
 * it is active, each frame eases the scale and then either follows the locked enemy or searches
 * around the crosshair for the nearest one. A target found from the normal state passes through a
 * countdown before it is locked. Until then only the inner cross moves to the enemy; once locked,
 * the whole crosshair follows it. The labels are placed last, when the frame's movement is done.
 */
namespace Torvane;

/// <summary>
/// Normal means no enemy is marked, Locking that the countdown runs, and Locked that the crosshair
/// sits on the enemy.
/// </summary>
public enum CrosshairState { Normal, Locking, Locked }

/// <summary>
/// The crosshair of ship 15's black hole. It seeks an enemy near where the player puts
/// it; after a moment it holds on to that, unless the player wants to aim himself.
/// </summary>
public sealed class TargetHUD : Component
{
    /// <summary>
    /// Growing is the share of the remaining scale difference closed per second; Edge is the margin
    /// kept from the screen's border.
    /// </summary>
    const float Growing = 10, Edge = 0.5f;

    static readonly Vector2 left = new(-152, 0), right = new(152, 0), above = new(0, 134);
    static readonly List<Hit> hits = [];
    static TargetHUD _instance;

    public Sound[] acOpen = ["Lock On"];
    public Animator anim;
    public Transform hud;
    public Label txtRight, txtLeft, txtLock;
    public Color colorNormal = new(0, 1, 1), colorLocking = new(1, 0.92f, 0.016f), colorLocked = new(1, 0.16f, 0.1f);
    public float maxLockCircleScale = 1.66f;
    public SpriteRenderer[] imgCrosshair = [];
    public Transform tCrosshair, tLockCircle;

    public double lockOnTime;
    public CrosshairState crosshairState;
    public bool isHiding;
    public float targetScale = 1;
    public Enemy lockOnTarget;

    public static TargetHUD instance
    {
        get
        {
            Init();
            return _instance;
        }
    }

    public static Vector2 position
    {
        get => instance.hud.Position;
        set => instance.hud.Position = value;
    }

    /// <summary>Where it holds an enemy; nothing while it does not.</summary>
    public static Vector2? Locked => _instance != null && _instance.Host.Active && _instance.crosshairState == CrosshairState.Locked ? position : null;

    /// <summary>
    /// From mode 2 on the player aims himself, and UpdateLockOn drops any target.
    /// </summary>
    static bool LocksByItself => Spaceship15.autoMode < 2;

    public static void Init()
    {
        if (_instance != null)
            return;
        _instance = Content.Load("WK/UI/TargetHUD").Make<TargetHUD>();
        // It has to start inactive, because Show plays the sound and the intro only for an
        // inactive host.
        _instance.Host.SetActive(false);
    }

    public static void Show()
    {
        var one = instance;
        // A crosshair that is just leaving is called back without sound or intro, and Idle
        // replaces the outro whose end would switch it off. One that is already shown is left as
        // it is.
        if (one.isHiding)
        {
            one.isHiding = false;
            one.anim.Play("Idle", 0);
        }
        else if (!one.Host.Active)
        {
            SoundManager.Instance.PlaySoundFx(one.acOpen[Rand.Range(0, one.acOpen.Length)], 0.6f);
            one.Host.SetActive(true);
            one.anim.Play("Intro", 0);
        }
    }

    public static void Show(Vector2 at)
    {
        // Shown first, so the reset in OnEnabled is done before the crosshair is placed.
        Show();
        position = at;
    }

    public static void Hide()
    {
        if (_instance == null || !_instance.Host.Active || _instance.isHiding)
            return;
        // The host stays active until the outro ends; the flag keeps a second Hide from starting
        // the outro again, and OnDisabled clears it.
        _instance.isHiding = true;
        _instance.anim.Play("Outro", 0);
    }

    /// <summary>
    /// OnEnabled sets the scale back to 1, so for a hidden crosshair this has to come after Show.
    /// </summary>
    public static void SetScale(float scale) => instance.targetScale = scale;

    protected override void OnEnabled()
    {
        anim.Transform.LocalScale = Vector2.One;
        targetScale = 1;
        lockOnTarget = null;
        // Forced because the state may be Normal already while texts, colours and circle have not
        // been set to match.
        SetCrosshair(CrosshairState.Normal, forced: true);
    }

    protected override void OnDisabled() => isHiding = false;

    protected override void OnFrame()
    {
        var size = anim.Transform.LocalScale.X;
        // Closes a part of the gap each frame: at 60 frames a second about a sixth. The clamp
        // keeps a frame longer than 0.1 s from overshooting.
        anim.Transform.LocalScale = new(size + (targetScale - size) * Math.Clamp(Growing * Time.Delta, 0, 1));
        UpdateLockOn();
    }

    protected override void OnLateFrame()
    {
        Write(txtLeft, left);
        Write(txtRight, right);
        Write(txtLock, above);
    }

    /// <summary>Beside the crosshair, or over it where the view ends before that.</summary>
    void Write(Label text, Vector2 at)
    {
        const float Margin = 0.1f;
        // Starts from the resting place each frame, so that a shift made at the border does not
        // remain when the crosshair moves back.
        text.Transform.LocalPosition = at;
        // Dividing by 200 halves the text's width and applies the root's scale of 0.01: a width of
        // 120 takes 0.6 units on either side at scale 1.
        var (place, most) = (text.Transform.Position, Renderer.View.X / 2 - Margin - text.TextWidth / 200 * anim.Transform.LocalScale.X);
        text.Transform.Position = place with { X = Math.Clamp(place.X, -most, most) };
    }

    void UpdateLockOn()
    {
        if (!LocksByItself)
        {
            // Without a target there is nothing to reset, so manual aiming skips this.
            if (lockOnTarget != null)
                SetLockOn(null);
        }
        else if (crosshairState == CrosshairState.Locked && lockOnTarget is { hp: > 0, Host.Active: true })
            SyncLockOnPos();
        else
            TryLockOn();
    }

    void TryLockOn()
    {
        // The list is shared and reused between searches. The centre is the crosshair's own place,
        // which stays where the player put it while a target is only being locked.
        Physics.OverlapCircle(hud.Position, ShipConfig.instance.s15LOR, WKBulletConfig.instance.enemyMask, hits);
        Enemy nearest = null;
        var least = float.MaxValue;
        // Squared distances give the same order without a root: 3 and 4 units compare as 9 and 16.
        // Enemies without health are passed over.
        foreach (var hit in hits)
            if (hit.Collider.GetEnemy(true) is { hp: > 0 } enemy && Vector2.DistanceSquared(enemy.centerPos, hud.Position) is var distance && distance < least)
                (nearest, least) = (enemy, distance);
        // Also called with null when nobody is near, which brings the crosshair back to Normal.
        SetLockOn(nearest);
    }

    void SetLockOn(Enemy target)
    {
        var wait = ShipConfig.instance.s15LOD;
        // An enemy under thick cloud is treated as no target at all.
        target = target is { isProtectedByThickCloud: true } ? null : target;
        // Compared before the field is overwritten; a different target restarts the countdown,
        // while the same one lets it run on.
        var isNew = target != lockOnTarget;
        lockOnTarget = target;
        if (target == null)
            SetCrosshair(CrosshairState.Normal);
        else if (isNew)
        {
            lockOnTime = Time.Now + wait;
            tLockCircle.LocalScale = new(maxLockCircleScale);
        }
        else if (Time.Now >= lockOnTime)
            SetCrosshair(CrosshairState.Locked);
        else
        {
            // Has to come before the scaling, because entering the state sets the circle to its
            // largest size.
            SetCrosshair(CrosshairState.Locking);
            // The circle closes as time runs out: with half of the wait left it stands at 1 + 0.66
            // * 0.5 = 1.33. A wait of zero never gets here, since the time is already reached.
            tLockCircle.LocalScale = new(1 + (maxLockCircleScale - 1) * Math.Clamp((float)(lockOnTime - Time.Now) / wait, 0, 1));
        }
        SyncLockOnPos();
    }

    void SetCrosshair(CrosshairState state, bool forced = false)
    {
        // This is called every frame while locking; going on without a change would rewrite the
        // texts and open the circle again.
        if (crosshairState == state && !forced)
            return;
        crosshairState = state;
        (txtLock.Text, txtLock.Tint) = state switch
        {
            CrosshairState.Locked => (Text("txt_locked_on"), colorLocked),
            CrosshairState.Locking => (Text("txt_locking_on"), colorLocking),
            _ => ("", colorNormal),
        };
        foreach (var part in imgCrosshair)
            part.Color = txtLock.Tint;
        tLockCircle.Host.SetActive(state != CrosshairState.Normal);
        tLockCircle.LocalScale = new(state == CrosshairState.Locked ? 1 : maxLockCircleScale);
        // The cross returns to the middle of the crosshair; once locked the crosshair itself moves
        // onto the enemy, and an old offset would put the cross beside it.
        if (state != CrosshairState.Locking)
            tCrosshair.LocalPosition = default;
        if (state == CrosshairState.Locked)
            SoundManager.Instance.PlaySoundFx("Lock On", 0.8f, pitch: 1.3f);
    }

    void SyncLockOnPos()
    {
        if (crosshairState == CrosshairState.Normal || lockOnTarget == null)
            return;
        // An enemy at or beyond the border is marked just inside the screen.
        var at = GameManager.ClampInsideScreenOffset(lockOnTarget.centerPos, Edge, 0);
        // Moving the whole crosshair during the countdown would also move the centre of the search
        // and the player's aim.
        if (crosshairState == CrosshairState.Locked)
            hud.Position = at;
        else
            tCrosshair.Position = at;
    }

    [Template("WK/UI/TargetHUD")]
    static SceneObject Build()
    {
        const float Shown = 0.25f;
        var light = new Look { Additive = 0.5f };
        var target = new TargetHUD();
        SpriteRenderer cross = new("effects/crosshair") { Size = new(220), Look = light, Order = 20 }, circle = new("effects/lock")
        {
            Size = new(190), Look = light, Order = 20,
        };
        target.imgCrosshair = [cross, circle];
        // The paths in the clips start at the Scaled object and use the names Frame and Cross
        // given below, so renaming either there would break the animations.
        target.anim = new()
        {
            new Clip("Intro", Shown).Scale("Frame", (0, 2.2f), (Shown, 1)).Fade("Frame/Cross", (0, 0), (Shown, 0.9f)).Turn("Frame/Cross", (0, 90), (Shown, 0))
                .Next("Idle"),
            new Clip("Idle", 4, loop: true).Fade("Frame/Cross", (0, 0.9f), (2, 0.6f), (4, 0.9f)).Turn("Frame/Cross", (0, 0), (4, 90)).With(Ease.Linear),
            new Clip("Outro", Shown).Scale("Frame", (0, 1), (Shown, 1.7f)).Fade("Frame/Cross", (0, 0.9f), (Shown, 0))
                .At(Shown, static (Ending end) => end.target.SetActive(false)),
        };
        var crossing = new SceneObject("Cross") { cross };
        // Starts hidden; SetCrosshair shows it whenever the state is not Normal.
        var lockCircle = new SceneObject("Lock", active: false) { circle };
        (target.tCrosshair, target.tLockCircle) = (crossing.Transform, lockCircle.Transform);
        // The scale turns sizes given in pixels into world units, and Write counts on it being
        // 0.01.
        var host = new SceneObject("TargetHUD", scale: 0.01f) { target };
        // The crosshair and the labels are scaled together here, while Hud above it carries only
        // the position.
        var scaled = new SceneObject("Scaled") { target.anim, new Ending { target = host }, new SceneObject("Frame") { crossing, lockCircle } };
        scaled.Add(Side(out target.txtLeft, 30));
        scaled.Add(Side(out target.txtRight, 30));
        scaled.Add(Side(out target.txtLock, 24));
        var place = new SceneObject("Hud") { scaled };
        target.hud = place.Transform;
        host.Add(place);
        return host;

        // Over the crosshair and the target.
        static SceneObject Side(out Label label, float size) => (label = new("", size, Color.Hex("#BFF3FF")) { Outline = 2, Order = 21 }).Host;
    }

    /// <summary>
    /// Sits beside the animator, so that the outro's static callback can reach the root, which lies
    /// further up, and switch it off.
    /// </summary>
    sealed class Ending : Component
    {
        public SceneObject target;
    }
}

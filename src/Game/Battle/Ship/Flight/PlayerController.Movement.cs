using static Torvane.ShipFlight;

namespace Torvane;

/// <summary>How the ship flies in, follows the finger, and leaves.</summary>
public partial class PlayerController
{
    public const float MAX_MOVE_Y = 6.4f;

    const float MoveX = 3.6f, FlyInDelay = 1, AboveFinger = 0.8f;
    const float PointerStays = 2;               // seconds until a free one that rests is hidden
    const Key LetGo = Key.LeftShift;            // for who flies by keys: what letting the pointer go does
    const float ChilledSpeed = 0.5f, ChilledSpeedWithShield = 0.75f;

    public bool canMove = true, canMoveY = true;
    public List<WKWebber> webbers = [];         // webs that hold the ship

    /// <summary>The ship turns where it flies.</summary>
    public bool isSteerable;
    public float steerSpeed = 9;

    /// <summary>How far below its place the ship waits, in its own units, and how long it takes to come in.</summary>
    public float flyInStartYoffset = 100, flyInTime = 0.5f;

    public bool checkPoint;                     // a finger is down that the ship jumps to

    Vector2 localStartPos, lastSteerPos, lastTouch, lastHand, pointTouch;
    bool isDragging, wasOn;
    bool isApart, isCalled;                     // the pointer has been elsewhere; it is on its way to the ship
    float flownByKeys;                          // since the hand last held the ship
    double handAt;                              // when the pointer last moved
    float flown;                                // how far the player has steered in this battle, without pressing
    float reach;                                // how far the hand has earned the ship to fly after the pointer
    float _spdMult = 1;
    int leg;                                    // the part of the way out that has begun

    static bool HasMines => UIGameplay.instance != null && UIGameplay.instance.numBulletCircle > 0;

    internal static Vector2 TouchPoint => Camera.Main is { } camera ? camera.ScreenToWorld((Input.Pointer + Renderer.Screen / 200) * 100) : Input.Pointer;

    /// <summary>The nearest place where the ship may be.</summary>
    public static Vector2 InField(Vector2 at) => Vector2.Clamp(at, new(-MoveX, -MAX_MOVE_Y), new(MoveX, MAX_MOVE_Y));

    /// <summary>Moves the ship by so much, as far as it can move at the moment.</summary>
    public void Move(Vector2 direction)
    {
        if (!canMove || stunDur > 0)
            return;
        _spdMult = SpeedOfState();
        foreach (var webber in webbers)
            _spdMult *= webber.speedMult;
        if (HasDebuff(PlayerDebuff.Disoriented))
            direction = -direction;
        direction *= _spdMult * (isSlow ? slowMult : 1);
        var from = mTransform.Position;
        // A ship that is still coming in from below is not pulled up to the edge.
        mTransform.Position = new(
            Math.Clamp(from.X + direction.X, -MoveX, MoveX),
            canMoveY ? Math.Clamp(from.Y + direction.Y, Math.Min(from.Y, -MAX_MOVE_Y), MAX_MOVE_Y) : from.Y);
    }

    /// <summary>Where the ship jumps to the finger, it flies to a place by itself.</summary>
    public void MoveTo(Vector2 newPos)
    {
        const float Above = 0.5f, Duration = 0.5f;
        if (ItemManager.isDrag)
            mTransform.MoveTo(newPos + new Vector2(0, ItemManager.isBottom ? Above : 0), Duration).With(Ease.Linear);
    }

    /// <summary>The ship is back from a real death.</summary>
    public void SetDefaut()
    {
        checkPoint = false;
        StartFrontShield();
    }

    public void OnPointerDown(Vector2 at)
    {
        if (!ItemManager.isDrag || ItemManager.isPause || GameManager.state != GameManager.State.Playing)
            return;
        pointTouch = at;
        checkPoint = true;
    }

    public void OnPointerUp()
    {
        checkPoint = isDragging = false;
        LayMine();
    }

    void StartFlyIn()
    {
        if (Battle != null)
            Battle.countMove = FlyingIn;
        localStartPos = mTransform.LocalPosition;
        mTransform.LocalPosition -= new Vector2(0, flyInStartYoffset);
        After(FlyInDelay, FlyIn);
        SoundManager.instance.PlaySoundFx("Warp In");
    }

    public void FlyIn() => mTransform.LocalMoveYTo(localStartPos.Y, flyInTime).Then(EndFlyIn);

    void EndFlyIn()
    {
        if (Battle != null)
            Battle.countMove = InPlay;
        if (currentWKShipSkin != null)
            currentWKShipSkin.ActivateLasers(true);
        enableTouchTutorial = true;
    }

    /// <summary>The battle is over, and the ship on its way out.</summary>
    public bool isPlayingOutro => leg > 0;

    void RunFlight()
    {
        if (Battle == null)
            return;
        if (Battle.countMove == 0)
            Battle.countMove = InPlay;
        if (Battle.countMove <= InPlay)
            leg = 0;
        if (Battle.countMove is not (Outro or Leaving) || leg == Battle.countMove)
            return;
        leg = Battle.countMove;
        if (leg == Leaving)
            Leave(1500 - mTransform.LocalPosition.Y, 1, Gone);
        else if (currentWKShipSkin != null && currentWKShipSkin.PlayOutro())
            Run(CorDelayOutro(currentWKShipSkin.outroDelay));
        else
            Dip();
    }

    /// <summary>The ship's look leaves in its own way first.</summary>
    IEnumerator<Wait> CorDelayOutro(float delay)
    {
        yield return delay;
        Dip();
    }

    void Dip()
    {
        SoundManager.instance.PlaySoundFx("Warp Out");
        Leave(-100, 0.8f, Leaving);
    }

    void Leave(float way, float duration, int next) =>
        mTransform.LocalMoveYTo(mTransform.LocalPosition.Y + way, duration).With(Ease.Linear).Then(() =>
        {
            if (Battle != null)
                Battle.countMove = next;
        });

    void Steer()
    {
        if (!isSteerable)
            return;
        var way = mTransform.Position - lastSteerPos;
        if (lastSteerPos != default && way.LengthSquared() >= 1e-10f)
        {
            var turn = WKUtils.ShortWay(WKUtils.Get2DRotationToward(way, default) - mTransform.Rotation);
            mTransform.Rotation += turn * Math.Min(1, Time.Delta * steerSpeed);
        }
        lastSteerPos = mTransform.Position;
    }

    void TouchMove()
    {
        var at = TouchPoint;
        var hand = Input.Pointer - lastHand; // the point in the world moves when the camera shakes, too
        lastHand = Input.Pointer;
        var isSteered = Battle != null && Battle.countMove is FlyingIn or InPlay;
        var isFlying = isSteered && !ItemManager.isPause && GameManager.state is GameManager.State.Playing or GameManager.State.WaitWin;
        if (hand != default)
            handAt = Time.Real;
        var isFree = IsHandOff(at);
        // Nobody needs to see it while the ship is where it points.
        Window.ShowsPointer = ItemManager.isDrag || !isFlying || Time.Scale == 0 || Pointer.IsOver || isFree && Time.Real < handAt + PointerStays;
        if (isFree || !isFlying || Time.Scale == 0 || Battle.countMove < InPlay)
            (isApart, isCalled) = (true, false);
        if (!isSteered)
            return;
        var isOn = isFlying && Time.Scale > 0;
        var pressed = Input.PointerDown && !Pointer.Taken || isOn && !wasOn && Input.PointerHeld; // a finger that has waited for the ship
        wasOn = isOn;
        if (isFlying)
            FlyByKeys();
        if (ItemManager.isDrag)
        {
            if (isFlying && Input.Down(LetGo))
            {
                ShowBoosters(true);
                LayMine();
            }
            if (pressed)
                OnPointerDown(at);
            else if (Input.PointerUp)
                OnPointerUp();
            pointTouch = at;
            return;
        }
        if (isFlying && Time.Scale > 0)
            Drag(at, pressed, hand, isFree);
        lastTouch = at;
    }

    /// <summary>The ship flies after the free pointer. Held, it follows one to one, wherever the pointer is; letting go offers the boosters.</summary>
    void Drag(Vector2 at, bool pressed, Vector2 hand, bool isFree)
    {
        if (pressed)
        {
            isDragging = true;
            flownByKeys = reach = 0;
            ShowBoosters(false);
        }
        else if (isDragging)
            Move(at - lastTouch);
        else if (!Input.PointerHeld && !isFree && !WKPlayerAI.isEnabled && !Meet(hand))
            Follow(at, hand);
        var hasLetGo = Input.PointerUp || isDragging && !Input.PointerHeld; // or has done so in a pause
        if (!hasLetGo && !Input.Down(LetGo))
            return;
        if (isDragging || Input.Down(LetGo))
            ShowBoosters(true);
        OnPointerUp();
    }

    /// <summary>
    /// The pointer is for the buttons while the right one of the mouse is held or the chat is open, and for who flies by keys, until he
    /// points at the ship.
    /// </summary>
    bool IsHandOff(Vector2 at)
    {
        const float Flight = 2, Near = 0.7f; // a key that was only brushed changes nothing
        if (handAt == Time.Real && Vector2.Distance(at, mTransform.Position) < Near)
            flownByKeys = 0;
        return Input.Held(Key.RightButton) || Input.Held(LetGo) || flownByKeys > Flight
            || InGameChatManager.instanceExists && !InGameChatManager.Instance.isHiding;
    }

    /// <summary>
    /// The hand takes the ship up where it is: the pointer comes to the ship, not
    /// the ship through the enemies to the pointer. True until they have met.
    /// </summary>
    bool Meet(Vector2 hand)
    {
        if (!isApart || hand == default || Window.ShowsPointer || Battle.countMove < InPlay)
            return isApart;
        var place = Camera.Main is { } camera ? camera.WorldToScreen(mTransform.Position) / 100 - Renderer.Screen / 200 : mTransform.Position;
        isApart = isCalled = !isCalled && Window.PutPointer(place);
        return isApart;
    }

    /// <summary>
    /// The ship goes where the pointer is, but only as far as the hand moves: a hand at rest holds it against nothing, and after a pause or
    /// a push it comes back in step instead of leaping.
    /// </summary>
    void Follow(Vector2 at, Vector2 hand)
    {
        const float Fastest = 1.5f, CatchingUp = 2; // a longer step would leap over bullets
        flown += hand.Length();
        if (HasDebuff(PlayerDebuff.Disoriented))
        {
            Move(hand);
            return;
        }
        reach += hand.Length() * (isSlow || webbers.Count > 0 || SpeedOfState() < 1 ? 1 : CatchingUp);
        var gap = InField(at) - mTransform.Position;
        var distance = gap.Length();
        var step = Math.Min(Math.Min(distance, reach), Fastest);
        reach = step < distance ? reach - step : 0;
        if (step > 0)
            Move(gap * (step / distance));
    }

    void FlyByKeys()
    {
        const float Speed = 8.5f;
        var way = new Vector2(Pull(Key.Right, Key.D) - Pull(Key.Left, Key.A), Pull(Key.Up, Key.W) - Pull(Key.Down, Key.S));
        if (way == default || Time.Scale == 0)
            return;
        var step = Speed * Time.UnscaledDelta; // as quick as the hand is in slow motion
        flown += step;
        flownByKeys += step;
        reach = 0;
        Move(Vector2.Normalize(way) * step);

        static int Pull(Key key, Key other) => Input.Held(key) || Input.Held(other) ? 1 : 0;
    }

    void FollowPoint()
    {
        if (checkPoint)
            mTransform.Position = pointTouch + new Vector2(0, ItemManager.isBottom ? AboveFinger : 0);
    }

    void LayMine()
    {
        if (!HasMines)
            return;
        PoolUtils.Spawn("HeroMine", mTransform.Position);
        UIGameplay.instance.UpdateBulletCircle();
    }

    static void ShowBoosters(bool shown)
    {
        if (Battle != null && Battle.hud != null)
            Battle.hud.ShowBoosters(shown);
    }

    float SpeedOfState()
    {
        if (player == null)
            return 1;
        if (player.tempState == TemperatureState.chilled && !player.isElementalShieldOn)
            return shieldType == ShieldType.Ice ? ChilledSpeedWithShield : ChilledSpeed;
        return player.tempState == TemperatureState.frozen || WKTimeBody.isPlayingRewind ? 0 : 1;
    }
}

namespace Torvane;

/// <summary>Hearts to catch. Enough of them are a shield, up to three, and each keeps one attack of the other players off.</summary>
public sealed class TrapAngelHeart : Component
{
    const float Gap = 0.5f, Follows = 10, ShipWindow = 3, OtherWindow = 1;

    static readonly Vector2[] playerPosOffset = [new(-0.75f, -0.1f), new(0.75f, -0.1f), new(0, -0.9f)];

    public QorBaseShot[] heartShooters = [], heartSupShooters = [];
    public SceneObject[] holder = [];
    public int totalShield;

    int totalHeart;
    float shipUntil, droneUntil, wingUntil;

    public int TotalHeart
    {
        get => totalHeart;
        set
        {
            totalHeart = value;
            var steps = PvpConfig.instance.heartNum;
            Show(value > steps[3] ? 3 : value > steps[2] ? 2 : value >= steps[1] ? 1 : 0);
        }
    }

    /// <summary>Those of the own wing.</summary>
    public void ActivateMain() => Run(Fire());

    /// <summary>One from another player counts for three.</summary>
    public void ShootSup() => heartSupShooters[Rand.Range(0, heartSupShooters.Length)].Shot();

    public bool BlockShipWing27() => Block(ref shipUntil, ShipWindow, true);

    public bool BlockDroneWing27() => Block(ref droneUntil, OtherWindow, true);

    /// <param name="minusHeart">It costs a heart.</param>
    public bool BlockWingWing27(bool minusHeart) => Block(ref wingUntil, OtherWindow, minusHeart);

    public void OnShieldDown()
    {
        if (totalShield == 0)
            return;
        Show(totalShield - 1);
        totalHeart = PvpConfig.instance.heartNum[totalShield];
        PvPGameManager.localPlayerData?.AddCustomEvent(PvPPlayerData.CustomEventId.OnBlockAttack, "");
    }

    protected override void OnFrame()
    {
        if (Player.Instance is not { } ship)
            return;
        for (var i = 0; i < totalShield; i++)
            holder[i].Transform.Position += (ship.Transform.Position + playerPosOffset[i] - holder[i].Transform.Position) * Math.Clamp(Time.Delta * Follows, 0, 1);
    }

    /// <summary>What comes soon after a blocked one of its kind is blocked for free.</summary>
    bool Block(ref float until, float seconds, bool spends)
    {
        if (Time.Now < until)
            return true;
        if (totalShield < 1)
            return false;
        until = (float)Time.Now + seconds;
        if (spends)
            OnShieldDown();
        return true;
    }

    void Show(int shields)
    {
        for (var i = 0; i < holder.Length; i++)
        {
            if (i < shields && !holder[i].ActiveSelf && Player.Instance is { } ship)
                holder[i].Transform.Position = ship.Transform.Position;
            else if (i >= shields && holder[i].ActiveSelf)
                SoundManager.instance.PlaySoundFx("Shield Break", 0.6f);
            holder[i].SetActive(i < shields);
        }
        totalShield = shields;
    }

    IEnumerator<Wait> Fire()
    {
        for (var left = PvpConfig.instance.totalHeartBull; left > 0; left--)
        {
            yield return Gap;
            heartShooters[Rand.Range(0, heartShooters.Length)].Shot();
        }
    }

    [Template("Traps/TrapAngelHeart")]
    static SceneObject Build()
    {
        const float Above = 7;
        var trap = new TrapAngelHeart
        {
            heartShooters = Guns(RivalBulls.Heart), heartSupShooters = Guns(RivalBulls.SupportHeart),
            holder = [.. playerPosOffset.Select(static _ => new SceneObject("Heart", active: false) { new SpriteRenderer("rivals/traps/winged-heart") { Size = new(0.66f, 0.48f), Order = 9 }, new AudioSource { Clip = "Pickup", PlayOnEnabled = true } })],
        };
        return new("TrapAngelHeart")
        {
            trap, trap.holder, trap.heartShooters.Concat(trap.heartSupShooters).Select(static (shot, gun) => new SceneObject("Gun", at: new(gun % 3 * 2 - 2, Above)) { shot }),
        };

        static QorBaseShot[] Guns(Template heart) => [.. Enumerable.Range(0, 3).Select(_ => new QorSinWaveBulletNwayShot { _BulletPrefab = heart, _BulletNum = 1, _WayNum = 1, _BulletSpeed = 3, _WaveRangeSize = 40, _WaveSpeed = 4, _InitialPooling = false })];
    }
}

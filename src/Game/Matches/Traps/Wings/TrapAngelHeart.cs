/*
 * Turns collected hearts into shields and spends these on attacks. ActivateMain sends the hearts
 * down from random guns, and ShootSup adds one from another player's wing. Setting TotalHeart
 * works out the shields from the steps in PvpConfig, and Show puts the count into totalShield and
 * onto the screen. The three Block methods answer whether an attack is kept off, and share Block,
 * which opens a short window for its kind and may take a shield.
 */
namespace Torvane;

/// <summary>
/// Hearts fly down to the player, who collects them. Some make a shield, three at most, and each shield keeps off one attack of another player.
/// </summary>
public sealed class TrapAngelHeart : Component
{
    const int Shields = 3, Guns = 3;
    const float Gap = 0.5f, ShipWindow = 3, Window = 1, BetweenSupports = 6, Follows = 10, Above = 7;

    public int totalShield;
    public SceneObject[] heartShieldVfx = [];
    public QorSinWaveBulletNwayShot[] heartShooters = [];
    public QorSinWaveBulletNwayShot heartSupShooter;

    int totalHeart;
    /// <summary>
    /// Each kind of attack has its own end of protection, so a shield spent on a ship does not
    /// cover a drone that comes at the same moment.
    /// </summary>
    double cdShip, cdDrone, cdWing, cdSendHeart;

    /// <summary>What has been collected, and not been spent.</summary>
    public int TotalHeart
    {
        get => totalHeart;
        set
        {
            totalHeart = value;
            var steps = PvpConfig.instance.heartNum;
            // The first step counts once it is reached, the others only once they are passed. With
            // steps of 5, 10 and 15 at indexes 1 to 3, hearts 5 to 10 give one shield, 11 to 15
            // two, and 16 three.
            Show(value > steps[3] ? 3 : value > steps[2] ? 2 : value >= steps[1] ? 1 : 0);
        }
    }

    /// <summary>Another player's wing of this kind helps, too, but not all the time.</summary>
    public void ShootSup()
    {
        // A shot asked for within six seconds of the last is dropped, not kept for later.
        if (Time.Now < cdSendHeart)
            return;
        cdSendHeart = Time.Now + BetweenSupports;
        heartSupShooter.Shot();
    }

    public void ActivateMain() => Run(Send());

    /// <summary>Takes the attack of a ship in place of the player.</summary>
    public bool BlockShipWing27() => Block(ref cdShip, ShipWindow, true);

    /// <param name="minusHeart">It costs a shield.</param>
    public bool BlockWingWing27(bool minusHeart) => Block(ref cdWing, Window, minusHeart);

    public bool BlockDroneWing27() => Block(ref cdDrone, Window, true);

    protected override void OnLateFrame()
    {
        // The shields hang under one parent, so moving that of the first moves them all and keeps
        // their places. At 60 frames a second it covers a sixth of the way to the ship in each
        // frame; the cap at 1 keeps a long frame from overshooting.
        if (Player.Instance is { } ship)
            heartShieldVfx[0].Transform.Parent.Position = Vector2.Lerp(heartShieldVfx[0].Transform.Parent.Position,
                ship.Transform.Position, Math.Min(1, Time.Delta * Follows));
    }

    /// <summary>One shield keeps off all of a kind that come in the next moment.</summary>
    bool Block(ref double until, float window, bool spends)
    {
        if (Time.Now < until)
            return true;
        if (totalShield < 1)
            return false;
        // A shield must be there to open the window even if none is spent. Until the window ends,
        // the check above lets further attacks of the kind be blocked at no cost, even with no
        // shield left.
        until = Time.Now + window;
        if (spends)
            OnShieldDown();
        return true;
    }

    public void OnShieldDown()
    {
        if (totalShield < 1)
            return;
        Show(totalShield - 1);
        // Hearts fall back to the step of the shields that remain, so any surplus is lost. This
        // writes the field, not the property: with exactly the second step's hearts the setter
        // would count one shield, not two, and take another away.
        totalHeart = PvpConfig.instance.heartNum[totalShield];
        SoundManager.instance.PlaySoundFx("Shield Down");
        PvPGameManager.localPlayerData?.AddCustomEvent(PvPPlayerData.CustomEventId.OnBlockAttack, "");
    }

    void Show(int shields)
    {
        totalShield = shields;
        for (var i = 0; i < heartShieldVfx.Length; i++)
        {
            // Looks at the state before it changes, so that only a shield which is vanishing now
            // bursts.
            if (heartShieldVfx[i].Active && i >= shields)
                BulletController.SpawnImpact("EffHitBull10", heartShieldVfx[i].Transform.Position, 0, ImpactType.BulletImpact, false, 1);
            heartShieldVfx[i].SetActive(i < shields);
        }
    }

    IEnumerator<Wait> Send()
    {
        for (var left = PvpConfig.instance.totalHeartBull; left > 0; left--)
        {
            // The pause comes before each heart, so 10 hearts take 5 seconds.
            yield return Gap;
            heartShooters[Rand.Range(0, heartShooters.Length)].Shot();
        }
    }

    [Template("Traps/TrapAngelHeart")]
    static SceneObject Build()
    {
        Vector2[] places = [new(-0.9f, -0.5f), new(0.9f, -0.5f), new(0, 1.1f)];
        var trap = new TrapAngelHeart
        {
            heartShooters = [.. Enumerable.Range(0, Guns).Select(static _ => GiftBullets.Gun("HeartGift"))],
            heartSupShooter = GiftBullets.Gun("GreatHeartGift"),
            heartShieldVfx = [.. places.Take(Shields).Select(static at => new SceneObject("Shield", at: at, active: false)
            {
                new SpriteRenderer("ui/icons/heart") { Size = new(0.5f), Order = 20 },
                new Animator { new Clip("Beat", 0.8f, loop: true).Scale("", (0, 1), (0.15f, 1.2f), (0.4f, 1), (0.8f, 1)) },
            })],
        };
        return new("TrapAngelHeart")
        {
            trap, new SceneObject("Shields") { trap.heartShieldVfx }, new SceneObject("Above", at: new(0, Above)) { trap.heartSupShooter },
            trap.heartShooters.Select(static (shot, gun) => new SceneObject("Gun", at: new(2 * (gun - 1), Above)) { shot }),
        };
    }
}

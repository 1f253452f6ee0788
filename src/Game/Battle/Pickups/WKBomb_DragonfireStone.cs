namespace Torvane;

/// <summary>
/// The dragonfire bomb: a head of stone leaps off the ship, breathes fire on what is about the boss, and flies off. All that dies in a battle charges it,
/// and no use takes that away.
/// </summary>
public sealed class WKBomb_DragonfireStone : Component
{
    const int Kind = 2;

    public float maxEnergy = 3;
    public WKFollowBoss followBoss;             // the fire lies above it
    public Animator anim;
    public Transform container;                 // all that is seen of the stone
    public Particles breath, fire;
    public AudioSource roar;

    public Vector2 targetPos = new(0, -1);
    public float jumpPower = 3, jumpDur = 1;
    public float baseFireDPS = 1000, fireRadius = 5, fireCenterY = 3;

    /// <summary>It still burns, or is about to.</summary>
    internal bool isOut;

    float _energy;

    public float energy
    {
        get => _energy;
        set
        {
            _energy = Math.Clamp(value, 0, maxEnergy);
            if (GameManager.Instance.hud is not { progDragonfireBomb: { } bar } hud)
                return;
            bar.progress = _energy / maxEnergy;
            hud.txtDragonfireBomb.Text = _energy < 1 ? "" : $"x{(int)_energy}";
        }
    }

    public void AddEnergy(EnemyType killed) =>
        energy += GameplayConfig.instance.dfEnergy.GetValueOrDefault(killed) * GameplayConfig.Get(GameplayConfigId.DFBegm);

    public void Stop()
    {
        Tweens.Stop(container);
        HaltAll();
        breath.Stop();
        fire.Stop();
        roar.Stop();
        isOut = false;
    }

    /// <summary>An augmented one goes on to the other players of a match; while it is tried, it comes back down here.</summary>
    public static void SendPvpAttack(int count)
    {
        var developers = WKDebugHotkey.instance;
        if (ItemManager.isTryNowEvent && ItemManager.bombTryNow == Kind || developers is { fakePvp: true })
        {
            TrapManager.InitInstance();
            TrapManager.instance.ActivateBoosterAttack(BoosterType.Bomb, Kind, true, count);
        }
        else if (BattleMode.Current.SendsAttacks && (ItemManager.GetBombAugmented_Dragonfire() || developers is { isAugmented: true }))
            PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnDFBombAttack, $"{count}");
    }

    protected override void OnEnabled()
    {
        const float Rise = 0.3f, RiseTime = 0.15f;
        Stop();
        isOut = true;
        container.LocalPosition = default;
        anim.Play("Launch", 0);
        container.JumpTo(targetPos, jumpPower, 1, jumpDur).With(Ease.OutQuad).Then(() =>
        {
            container.MoveYTo(targetPos.Y + Rise, RiseTime);
            Run(Burn());
        });
    }

    IEnumerator<Wait> Burn()
    {
        const float Tick = 0.2f, Away = 12, Leaving = 1, Rest = 2;
        breath.Play();
        fire.Play();
        roar.Play();
        for (var end = Time.Now + energy + 1; Time.Now < end;)
        {
            var at = followBoss.Transform.Position;
            InParents<ItemInGamePlay>()?.DealDamageInCircle(at.X, at.Y + fireCenterY, fireRadius, baseFireDPS * Tick);
            yield return Tick;
        }
        breath.Stop();
        fire.Stop();
        roar.Stop();
        if (ItemManager.IsSuperWingOn(SuperWings.Dragon) && GameplayConfig.Get(GameplayConfigId.DFBsupST) is >= 0 and var start)
            Player.Instance.SuperPower(true, start, 0);
        container.MoveYTo(followBoss.Transform.Position.Y + Away, Leaving).With(Ease.InBack).Then(() =>
        {
            isOut = false;
            SendPvpAttack((int)energy + 1);
        });
        yield return Leaving + Rest;
        Host.SetActive(false);
    }
}

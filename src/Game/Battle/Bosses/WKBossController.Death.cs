namespace Torvane;

/// <summary>What the death of a part brings, and the boss's own: it breaks apart, and its pieces fly off.</summary>
public partial class WKBossController
{
    const string DieClip = "Die";
    const float PieceLife = 4, DestroyDelay = 0.01f;

    public bool hasDieAnim;                // its clip "Die" ends in OnForceKill
    public SceneObject[] deadExpPieces = [];
    public bool instDeadPieces;            // copies of them fly
    public float expForce = 6, expGrav = 1;
    public float[] expTorque = [2, 3];
    public Vector2 deadExpDirOffset = new(0, 2);
    public SpriteRenderer[] removeMaskOnDes = [];
    public Template prefabDeadExplosion;
    public Particles effectDeadExplosion;

    public bool isPlayingDieAnim;

    bool isBossDestroyed;

    /// <summary>The last of them is about to burst: the fight is decided.</summary>
    public static bool AreBeaten =>
        instances.Exists(static boss => boss.isPlayingDieAnim || boss.isDead || boss.griefed) && !instances.Exists(static boss => boss.IsFighting);

    /// <summary>With what belongs to it and stands in the field.</summary>
    SceneObject Whole => Transform.Parent?.Host ?? Host;

    /// <summary>Who mourns may fall at once, and another one rises in his place all the same.</summary>
    bool IsFighting => Running && !isNotInWave && (griefed || !isDead && !isPlayingDieAnim);

    /// <summary>Called by each of its parts that is hurt.</summary>
    public void OnModuleGetHit(WKBaseModule module)
    {
        if (!modulesCanDie && hp <= 0)
            BossDes();
    }

    public override void OnChildDie(WKBaseModule child)
    {
        base.OnChildDie(child);
        if (isBossDestroyed)
            return;
        SetParameter(child.Host.Name, false);
        if (childDesCancelDynShots)
            CancelAllDynamicShots();
        if (jumpers.Remove(child) && jumpers.Count == 0)
            DisableJumping();
        if (shieldGens.Remove(child) && shieldGens.Count == 0)
            LoseShield();
        child.invokeOnDes?.Invoke();
        foreach (var modules in phaseMainShots)
            modules.Remove(child);
        var clip = currentClipName;
        if (WKScreenshotManager.instance == null)
            LoseShotsOf(child);
        if (child.directAnim != null)
            foreach (var shot in child.disableAnimStateOnDes)
            {
                animEvent.ExcludeChildAnimState(child.directAnim, ShotName(child.myPhase, shot));
                animEvent.ExcludeChildAnimState(child.directAnim, ShotName(child.myPhase, shot) + "_Fire");
            }
        if (child.enableShotOnDes >= 0 && tmpDisabledShots[child.myPhase].array.Contains(child.enableShotOnDes))
            Run(DelayEnableShot(child.enableShotOnDes, child.myPhase));
        if (child.playAnimOnDes != "")
        {
            if (child.useDirectDesAnim && child.directAnim != null)
                child.directAnim.Play(child.playAnimOnDes, 0);
            else if (clip != child.playAnimOnDes)
                PlayState(child.playAnimOnDes);
        }
        if (isAllPhaseChildrenDead)
            LeavePhase();
        foreach (var path in child.disablePathStateOnDes)
            animEvent.OnDisableAnimator(path);
    }

    public override void BossDes()
    {
        if (hasDieAnim)
        {
            PlayDieAnim();
            return;
        }
        if (isPlayingDieAnim)
            return;
        base.BossDes();
        if (sibling is { isDead: false, isPlayingDieAnim: false }) // who bursts already does not mourn: nobody would rise after a victory
            sibling.OnSiblingDies(this);
    }

    public void PlayDieAnim()
    {
        if (isPlayingDieAnim)
            return;
        RemoveStun(); // its last clip must not stand still
        isPlayingDieAnim = true;
        isUsingBeam = true;
        PlayState(DieClip);
        EndTricks();
        if (wkBossMove != null)
        {
            if (wkBossMove.miniMove != null)
                wkBossMove.miniMove.On = false;
            wkBossMove.StopMoving(true);
            wkBossMove.On = false;
            Tweens.Stop(wkBossMove.Transform); // it may die in a jump
        }
        Disarm();
    }

    /// <summary>What it was about to do does not come any more, either.</summary>
    void EndTricks()
    {
        foreach (var trick in Host.AllInChildren<BossTrick>())
            trick.On = false;
        foreach (var part in Whole.AllInChildren<Component>())
            part.CancelAll();
    }

    /// <summary>Who has beaten it is safe from it: its guns and its body do no more harm, and without another boss all bullets burst.</summary>
    void Disarm()
    {
        StopAllWeapons();
        foreach (var collider in Whole.AllInChildren<Collider>(inactive: true))
            collider.On = false;
        if (!AreBeaten)
            return;
        if (hasPvpSkills)
            foreach (var volley in Scenes.FindAll<TrapVolley>())
                volley.Stop();
        EBull.DestroyAll();
        if (changePhaseBlocker != null)
            changePhaseBlocker.SetActive(true); // for those that come out of others
    }

    /// <summary>Both arguments are the boss's own business.</summary>
    public override void ObjBossDes(bool disableOnly, float destroyDelay)
    {
        if (isBossDestroyed)
            return;
        isBossDestroyed = true;
        try
        {
            StopAll();
            if (canShakeCamOnDead)
                BreakApart();
        }
        catch (Exception exception)
        {
            // Whatever its pieces do, the wave must end.
            Log.Error($"EXCEPTION > ObjBossDes: {Host.Name} :: {exception}");
            if (WKDebugHotkey.instance != null)
                WKDebugHotkey.instance.ShowText($"ERROR: ObjBossDes: {Host.Name} :: {exception.Message}");
        }
        base.ObjBossDes(true, DestroyDelay);
    }

    void LoseShield()
    {
        if (shield is { isEngaged: true })
            onShieldDown?.Invoke();
        EngageShield(false);
    }

    void LeavePhase()
    {
        if (HasNextPhase)
            ChangePhase(currentPhase + 1);
        else if (!isChangingPhase)
            BossDes();
    }

    void MakeDeathExplosion()
    {
        if (effectDeadExplosion != null || prefabDeadExplosion == null)
            return;
        var made = prefabDeadExplosion.Build();
        made.SetActive(false);
        effectDeadExplosion = made.InChildren<Particles>(inactive: true);
        made.Place(anim.Transform.Parent);
        made.Transform.Position = anim.Transform.Position;
    }

    void StopAll()
    {
        ReleaseAllAnimOverrides();
        StopAllWeapons();
        StopAllMovements();
        foreach (var animator in anims)
            animator.On = false;
        foreach (var sprite in removeMaskOnDes)
            sprite.Mask = MaskUse.None;
    }

    void BreakApart()
    {
        foreach (var piece in deadExpPieces)
            Throw(Wrap(instDeadPieces ? piece.Copy() : piece));
        if (effectDeadExplosion == null)
            return;
        // The wave goes with its boss, so what is left stands apart from it.
        var explosion = effectDeadExplosion.Host;
        explosion.Transform.SetParent(null);
        explosion.SetActive(true);
        explosion.Destroy(PieceLife);
    }

    /// <summary>Turns a piece about the middle of what is seen of it.</summary>
    static SceneObject Wrap(SceneObject piece)
    {
        var wrapper = new SceneObject("Fragment - " + piece.Name, at: WKUtils.GetCenterOfObject(piece)).Place();
        piece.Transform.SetParent(wrapper.Transform);
        return wrapper;
    }

    void Throw(SceneObject piece)
    {
        var body = piece.GetOrAddComponent<Body>();
        body.Gravity = expGrav;
        var way = new Vector2(WKUtils.GetRandomPosOrNeg(0.5f, 1), WKUtils.GetRandomPosOrNeg(0.5f, 1)) + deadExpDirOffset;
        body.Impulse(way * expForce * Rand.Range(0.7f, 1));
        var spin = expTorque.GetRandomWithin();
        body.SpinImpulse(float.RadiansToDegrees(Rand.Value > 0.5f ? spin : -spin));
        piece.Transform.ScaleTo(piece.Transform.LocalScale.X * 0.001f, PieceLife).With(Ease.InQuad);
        piece.Destroy(PieceLife);
    }
}

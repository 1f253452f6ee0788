namespace Torvane;

/// <summary>What touches the ship, and which of it counts as a hit.</summary>
public partial class Player
{
    public const float safeZoneDur = 3;

    /// <summary>The size of a hit that cannot be evaded.</summary>
    public const float LargeHit = 10;

    public bool isDie;
    public bool canDie = true;                  // for developers
    public float invulUntil;
    public EBull _ebull;                        // the bullet of the present contact
    Vector2? contactAt;

    /// <summary>The shields that a rain of chickens has brought.</summary>
    public Label txtChickenNum;
    public SceneObject chickenIcon;

    public bool IsDeath => isDie;

    public bool isInvul => invulUntil >= Time.Now;

    /// <summary>The shield is on, or nothing can hurt it at all.</summary>
    public bool SafeLife => isShield || isInvul;

    /// <summary>How often the ship blocks a skill that a boss has taken over from other players.</summary>
    public float bossPvpAtkBlockChance => playerCtrl.typeBull == Ship10 && ItemManager.GetSpaceshipSkinIndex(10) == 5 ? 0.65f : 0;

    protected override void OnContactEnter(Collider other)
    {
        if (WKDebug.publicLogExtra)
            Log.Info("Player collides with " + other.Host.Name);
        if (GameManager.IsMatchOver || playerCtrl.isPlayingTransAnim)
            return;
        var tag = other.Host.Tag;
        if (tag == "poison" && nextPoisonTime <= Time.Now)
            Poisoned();
        if (tag is not ("Ebull" or "ShieldEnemy"))
            return;
        _ebull = tag == "Ebull" ? other.InChildren<EBull>(inactive: true) : null;
        var size = ShipConfig.instance.evaMaxSize > 0 ? (other.Bounds.Size.X + other.Bounds.Size.Y) / 2 : 0;
        contactAt = _ebull != null ? other.Bounds.Center : Vector2.Clamp(Transform.Position, other.Bounds.Min, other.Bounds.Max);
        TakeHit(_ebull, size, SourceOf(other));
        contactAt = null;
    }

    /// <summary>Something hits the ship. What protects it without being used up is asked here, the rest by <see cref="Die"/>.</summary>
    /// <param name="size">The larger ones cannot be evaded.</param>
    public void TakeHit(EBull ebull, float size, string source)
    {
        if (WKDebug.publicLogExtra)
            Log.Info("Player TakeHit src " + source);
        if (isShieldBubbleActive || isShield)
            SoundManager.Instance.PlaySoundFx("Hit Shield", 0.7f, 0.15f);
        if (isShieldBubbleActive)
            return;
        if (isGlitching)
        {
            TeleportOnGetHit();
            return;
        }
        if (ebull != null && (CarriesStatus(ebull) || Collects(ebull)) || IsProtectedFrom(ebull))
            return;
        var limit = ShipConfig.instance.evaMaxSize;
        if (size <= limit && isEvading)
            return;
        if (size <= limit && Battle.mod_Evasion.Check())
            Evade(defaultEvadeDur, true);
        else
            Die(false, string.IsNullOrEmpty(source) ? "TH" : "TH " + source, WeaponOf(ebull));
    }

    /// <summary>Later than it would end anyway, or not at all.</summary>
    public void SetInvul(float dur) => invulUntil = Math.Max(invulUntil, (float)Time.Now + dur);

    public void ClearInvulStatus()
    {
        invulUntil = shieldUntil = 0;
        ItemManager.isInvi = false;
        if (ItemInGamePlay.Instance is { objShied: { } shield })
            shield.SetActive(false);
    }

    /// <summary>Developers, and scenes that play with the ship, switch off what can be hit.</summary>
    public void SetHtc(bool on) => col2D.On = on;

    /// <summary>Such bullets do by themselves what they carry.</summary>
    static bool CarriesStatus(EBull bullet) => bullet.isFrozenBull || bullet.isFearBull || bullet.isDisorientedBull || bullet.isJamBull
        || bullet.isDisruptBull || bullet.isStunBull || bullet.isPoisonBull;

    static string WeaponOf(EBull bullet)
    {
        if (bullet == null || bullet.sourceShot == null)
            return null;
        return string.IsNullOrEmpty(bullet.sourceShot.weaponPath) ? bullet.sourceShot.GetWeaponPath() : bullet.sourceShot.weaponPath;
    }

    string SourceOf(Collider other)
    {
        var host = other.Host;
        if (host.Name.StartsWith("Wrapper", StringComparison.Ordinal) && host.Transform.Parent != null)
            host = host.Transform.Parent.Host;
        var source = _ebull == null ? WKUtils.GetWeaponPath(other.Host) : host.Name;
        return other.Host.GetEnemy(true) is { } enemy ? $"{source} wi:{enemy.indexInWave}" : source;
    }

    /// <summary>Some of what looks like a bullet is a present.</summary>
    bool Collects(EBull bullet)
    {
        const int OfSuperHeart = 3;
        if (bullet.isGainShieldBull)
        {
            chickenIcon?.SetActive(true);
            var shields = ++TrapManager.instance.trapChickenRain.shieldStack;
            if (txtChickenNum != null)
                txtChickenNum.Text = "x" + shields;
            return true;
        }
        if (!bullet.isHeartBull && !bullet.isSupHeartBull)
            return false;
        TrapManager.instance.trapAngelHeart.TotalHeart += bullet.isSupHeartBull ? OfSuperHeart : 1;
        return true;
    }

    bool IsProtectedFrom(EBull bullet)
    {
        if (isInvul || safeLifeShieldBomb || isDie || GameManager.state is GameManager.State.WaitWin or GameManager.State.Win4Pvp)
            return true;
        return bullet is not { canPierceShield: true } && (ItemManager.isInvi || SafeLife);
    }
}

namespace Torvane;

/// <summary>
/// Jets that come to the help of a boss wherever it has left the field quiet for a while. They dive down to where the ship is, and come again from above until
/// they are shot; the last of them leaves power behind. The longer the fight, the more of them come.
/// </summary>
sealed class BossCompany : Component
{
    const float Often = 0.5f, Health = 0.004f;
    const float Side = 2.8f, Top = 5, Below = -10;
    const int Few = 6, Least = 2, Most = 3;

    /// <summary>Seconds in which it does without.</summary>
    public float after = 10;

    /// <summary>How much a second counts in which the boss fires itself: where a fight is long, they come then, too.</summary>
    public float busy;

    /// <summary>Seconds of quiet that bring them.</summary>
    public float patience = 7;

    readonly List<WKJetPlane> jets = [];
    readonly List<Hit> shots = [];
    readonly Transform aim = new SceneObject("Aim").Transform;
    float quiet;
    int visits;

    static bool IsOver => WKBossController.AreBeaten || WKBossController.instances.Count == 0;

    /// <summary>Beams and other tricks leave the field quiet, too, but nobody escapes them between jets.</summary>
    static bool IsInTheMiddle => WKBossController.instances.Exists(static boss => boss.currentClipName.Contains("_S") && !boss.currentClipName.Contains("_S0"));

    protected override void OnWake() => Host.Add(aim.Host);

    protected override void OnEnabled() => Every(after, Often, Look);

    /// <summary>They aim past the ship, so that none of them turns against it from below, and do not outlive the boss.</summary>
    protected override void OnFrame()
    {
        if (jets.Count > 0 && IsOver)
        {
            foreach (var jet in jets)
                if (jet.Running)
                    jet.enemy.Kill();
            jets.Clear();
        }
        if (PlayerController.Instance is { } ship)
            aim.Position = new(ship.Transform.Position.X, Below);
    }

    void Look()
    {
        if (IsOver || !GameManager.isPlaying)
            return;
        if (jets.Count > 0)
        {
            var last = jets[^1].Transform.Position;
            if (jets.RemoveAll(static jet => !jet.Running) > 0 && jets.Count == 0 && BattleMode.Current.HasPickups)
                GameManager.Instance.DropBonus(BonusController.BULLET_ITEM_INDEX, Vector2.Clamp(last, new(-Side, 0), new(Side, Top)), -1);
            return;
        }
        Physics.OverlapBox(default, Renderer.View, 0, Layers.Mask(Layers.EnemyBullet), shots);
        quiet = shots.Count <= Few ? quiet + Often : busy > 0 ? quiet + busy * Often : 0;
        if (quiet < patience || IsInTheMiddle)
            return;
        quiet = 0;
        var count = Math.Min(Least + visits++ / 2, Most);
        for (var i = 0; i < count; i++)
            Send();
    }

    void Send()
    {
        var jet = PoolUtils.Spawn<WKJetPlane>(Content.Load("Bosses/HarvestJet"), new(0, 9), 180);
        jet.enemy.maxHp = jet.enemy.health = DifficultyCurve.Here.Boss * Health;
        BossKit.Dress(jet.Host, 2); // their light tells them from the ship's own drones
        jet.Spawn(aim, fromOutside: true);
        jets.Add(jet);
    }
}

namespace Torvane;

/// <summary>
/// The harder forms of mini-bosses, told by the light round them as with great bosses: besides their own tricks the second one lays nooses round the ship,
/// and the third one sends rows across the field as well. Where stones hang in the field, or lightning parts it, nobody would get out of those.
/// </summary>
static class MiniBossForm
{
    public const int Hardest = 3;
    const float Pause = 15, MildPause = 9, WayOut = 120;
    const string Around = "Around";

    /// <summary>For who has little time: it fires at the ship as it comes in, and between its tricks.</summary>
    /// <param name="pause">Between its shots.</param>
    public static void Hasten(SceneObject wave, float pause = 5) =>
        BossOf(wave)?.Host.Add(MiniBossKit.Held("Haste", MiniBossKit.Repeating(BossAttacks.Aim("").Shot(), pause, first: 1.8f)));

    /// <summary>After its last form: one more attack, again and again.</summary>
    public static void Anger(SceneObject wave, BossAttack attack) =>
        BossOf(wave)?.Host.Add(MiniBossKit.Held("Anger", MiniBossKit.Repeating(attack.Shot(), 5, first: 1.5f)));

    /// <summary>The end of a stage fills the screen, like that of a great boss.</summary>
    public static void Close(SceneObject wave)
    {
        foreach (var enemy in wave.AllInChildren<Enemy>(inactive: true))
            if (!enemy.isNotInWave)
                enemy.specialExplosionPrefab = Content.Load("Bosses/Blast");
    }

    public static void Announce(int boss, int form)
    {
        NameBossView.Instance.Show(0, 0, boss);
        if (form > 1 && NameBossView.Instance.nameBoss is { } name)
            name.Text += $" - {new string('I', form)}";
    }

    /// <param name="wave">That of the mini-boss, whose health is set.</param>
    /// <param name="form">From 1, which changes nothing.</param>
    /// <param name="before">The form that it has already.</param>
    /// <param name="isMild">One trick of its forms at a time, but more often.</param>
    public static void Raise(SceneObject wave, int form, int before = 1, bool isMild = false)
    {
        if (form <= before || BossOf(wave) is not { } boss)
            return;
        var (all, paint) = (wave.AllInChildren<Enemy>(inactive: true).FindAll(static enemy => enemy.isBoss), new HullPaint(BossKit.Temper(form)));
        all.ForEach(static enemy => enemy.EndFlash());
        BossKit.Dress(wave, form);
        all.ForEach(enemy => enemy.TakePaint(paint)); // a hit would else show them undressed for a moment, which is a flash
        var isPair = wave.AllInChildren<MiniBossTwin>(inactive: true).Count > 0;
        var hasStones = wave.AllInChildren<MiniBossStone>(inactive: true).Count > 0;
        if (before == 1)
            Arm(Around, isPair || hasStones ? BossAttacks.Burst("") : BossAttacks.Noose("", WayOut), first: 4); // their own shots do not wait meanwhile
        else if (isMild)
            boss.Transform.Find(Around)?.Host.Get<QorShotCtrl>().StopShotRoutine();
        if (form > 2)
        {
            var rows = isPair ? BossAttacks.Fan("")
                : hasStones ? BossAttacks.Rank("", gapSize: 2.8f, gapShift: 1)
                : BossAttacks.Rank("", gapSize: isMild ? 2.5f : 1.9f, gapShift: 1.6f);
            Arm("Rows", rows, first: isMild ? 4 : 4 + Pause / 2); // between two nooses
        }

        void Arm(string name, BossAttack attack, float first) =>
            boss.Host.Add(MiniBossKit.Held(name, MiniBossKit.Repeating(attack.Shot(), isMild ? MildPause : Pause, first)));
    }

    static Enemy BossOf(SceneObject wave) => wave.AllInChildren<Enemy>(inactive: true).Find(static enemy => !enemy.isNotInWave);
}

namespace Torvane;

/// <summary>What mini-bosses are put together from.</summary>
static class MiniBossKit
{
    const float Above = 8.5f;

    /// <summary>It is over when the last of them is gone, however that came about.</summary>
    public static SceneObject Together(params SceneObject[] bosses) => new(bosses[0].Name) { new MiniBossGroup { bosses = bosses }, bosses };

    /// <summary>One that comes in from above. Shots meet it where its body is, whatever that does.</summary>
    public static SceneObject Boss(string name, SceneObject body, CircleCollider area, params Component[] habits)
    {
        (body.Layer, body.Tag) = (Layers.Enemy, "Ebull");
        var enemy = new Enemy
        {
            boss = true, enemyOld = true, timeDelayAnim = -1, hp = 1, wrapper = body.Transform, sprBody = Largest(body),
            specialExplosionPrefab = Content.Load("Bosses/SmallBlast"), specialExplosionPos = body.Transform,
        };
        body.Add(area);
        body.Add(new CollisionForwarderEnemy { enemy = enemy });
        var boss = new SceneObject(name, Layers.Enemy, at: new(0, Above), tag: "Ebull") { enemy, body };
        Array.ForEach(habits, boss.Add);
        enemy.parentDes = boss;
        return boss;
    }

    /// <summary>Shows the health of one of a pair; who is alone has the display's bar.</summary>
    public static void AddBar(SceneObject boss, float height)
    {
        var bar = BossKit.Bar("Bar", default, 1.2f);
        BossKit.Follow(bar, boss, height);
        boss.Add(bar);
        boss.Get<Enemy>().healthBar = bar.Get<WKProgressBar>();
    }

    /// <summary>One of those that a mini-boss brings along. No wave waits for it.</summary>
    public static SceneObject Helper(string name, string picture, float size, float health, float reach, params Component[] habits)
    {
        var sprite = new SpriteRenderer("bosses/" + picture) { Order = 7 };
        var enemy = new Enemy { enemy18 = true, isNotInWave = true, timeDelayAnim = -1, hp = health, maxHp = health, maxHpOnEnable = true, sprBody = sprite };
        var helper = new SceneObject(name, Layers.Enemy, tag: "Ebull") { enemy, new CircleCollider(reach), new SceneObject("Look", scale: size) { sprite } };
        Array.ForEach(habits, helper.Add);
        return helper;
    }

    /// <summary>Comes in, and stays there.</summary>
    public static BossMoveRandom Stays(float y) => new() { posX1 = 0, posX2 = 0, posY1 = y, posY2 = y, timeNextMove = 0.6f, speedMove = 1.8f };

    public static BossMoveRandom Hops(float pause = 2) => new()
    {
        posX1 = -1.9f, posX2 = 1.9f, posY1 = 2.2f, posY2 = 4, timeNextMove = pause, speedMove = 1.6f,
    };

    public static SceneObject Picture(string name, string picture, float x, float y, int order, bool isLeft = false, string palette = null, float size = 1) =>
        new(name, at: new(x, y), scale: size) { new SpriteRenderer("bosses/" + picture, palette) { Order = order, FlipX = isLeft } };

    /// <summary>A gun that somebody starts.</summary>
    public static QorShotCtrl Gun(QorBaseShot shot, float pause = 1) => new() { _StartOnAwake = false, _Loop = false, _ShotList = [new(Silent(shot), pause)] };

    /// <summary>One that fires by itself, again and again.</summary>
    public static QorShotCtrl Repeating(QorBaseShot shot, float pause, float first = 3) => new()
    {
        _StartOnEnable = true, _StartOnEnableDelay = first, _ShotList = [new(Silent(shot), pause)],
    };

    public static SceneObject Held(string name, QorShotCtrl gun, float x = 0, float y = 0)
    {
        var held = new SceneObject(name, at: new(x, y)) { gun };
        foreach (var entry in gun._ShotList)
            held.Add(entry._ShotObj);
        return held;
    }

    [Template("Bosses/SmallBlast")]
    static SceneObject SmallBlast()
    {
        var blast = ExplosionTemplates.Blast("SmallBlast", 3.4f);
        blast.Add(new EffectRelease { time = 2 });
        blast.Add(new AudioSource { Clip = "Big Explosion", PlayOnEnabled = true });
        return blast;
    }

    static QorBaseShot Silent(QorBaseShot shot)
    {
        shot._InitialPooling = false;
        shot.shotAudioVolume = 0.6f;
        return shot;
    }

    static SpriteRenderer Largest(SceneObject body) =>
        body.AllInChildren<SpriteRenderer>(inactive: true).Where(static sprite => sprite.Look == null)
            .MaxBy(static sprite => sprite.Picture.Size.X * sprite.Picture.Size.Y);
}

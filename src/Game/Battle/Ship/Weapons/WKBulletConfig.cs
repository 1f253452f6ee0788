namespace Torvane;

/// <summary>What all bullets share: the pictures of each ship's shots by skin, their hit boxes, the colours of what they carry, and the layers.</summary>
public class WKBulletConfig : Component
{
    static WKBulletConfig _instance;

    public int playerMask, enemyMask, enemyBulletMask, playerBulletMask;
    public Color colorBurned = new(1, 235 / 255f, 4 / 255f), colorChilled = new(0, 1, 1), colorToxic = new(0, 1, 0);
    public Color colorEvolveS1 = new(1, 0, 1), colorEvolveS2 = new(0, 1, 1), colorShip1Skin4 = new(0, 1, 1), colorShip3Skin4 = new(0, 1, 1);

    /// <summary>Sizes by ship index and kind of shot.</summary>
    public FloatArray[] typeScale = [];
    public Picture[] imageBull = [], imageBullMini = [];
    public BoxCollider[] hitBoxes = [];

    // By skin.
    public Picture[]
        ship1_bull_sprites = [], ship1_lone_sprites = [], ship2_bull_sprites = [],
        ship3_bull_sprites = [], ship4_bullMain_sprites = [], ship4_bullSub_sprites = [],
        ship5_bullSub_sprites = [], ship6_bullMain_sprites = [], ship6_bullSub_sprites = [], ship6_bullExp_sprites = [], ship7_bullMain_sprites = [],
        ship8_bullMain_sprites = [], ship8_bullSub_sprites = [], ship9_bullSub_sprites = [], ship9_bullHoming_sprites = [],
        ship9_bullShieldWave_sprites = [], ship10_bullMain1_sprites = [], ship10_bullMain2_sprites = [], ship10_bullSub1_sprites = [],
        ship10_bullSub2_sprites = [], ship10_bullArrow_sprites = [], ship11_bullMain_sprites = [], ship12_bullMain_sprites = [],
        ship13_bullMain_sprites = [];

    /// <summary>The shipped one; nothing of it stands in a scene.</summary>
    public static WKBulletConfig instance => _instance ??= Content.Load("WK/WKBulletConfig").Sample.Get<WKBulletConfig>();
}

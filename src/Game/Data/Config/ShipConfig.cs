namespace Torvane;

/// <summary>Tuning of the ships. Lists by ship begin with ship 1. The names are short because the profile service sends them.</summary>
public class ShipConfig : WKRemoteScriptableObject<ShipConfig>
{
    const int Ships = GameManager.ShipCount;

    // All ships
    public float[] shipDmgMul = ShipModel.Each(static model => model.Strength, missing: 1), shipEvoDmgMul = Ones(); // on the damage, and while the ship is evolved
    public float evaMaxSize = 1;                 // larger hits cannot be evaded; 0 is no limit
    public float chLiExDm = 200;                 // the blast that a chain sets off

    // Ship 3 in costume 13: the lasers of its drone
    public float s3c13dlbd = 20, s3c13dlbpm = 1; // damage, and what each weapon level adds of it
    public float s3c13dlbpmB = 3;                // on bosses

    // Ship 10: its balls, and the electric rabbit of costume 12
    public int s10BBB;                           // above 0 the balls stop enemy bullets
    public int s10BBBO = 1;                      // and one that did is gone
    public int[] s10c12sa = [70, 290];           // launch angles, in turn
    public int s10c12mb = 3;                     // bounces
    public float s10c12dm = 0.5f, s10c12bs = 8.5f; // share of the skill's damage, speed
    public int s10c12mj = 2;                     // jumps of its chain
    public float s10c12ch = 1;                   // the chance of one

    // Ship 13, skin 4: the zone that a blade leaves, and its chain
    public float s13k4adps = 10, s13k4adsm = 1.25f; // damage a second, and with super wing 31
    public float s13k4ati = 0.1f, s13k4ar = 1;   // seconds between hits, radius
    public float s13k4lbm = 0.5f, s13k4bm = 1.5f; // what each weapon level adds, on bosses
    public float s13k4arSS = 1.8f, s13k4arNS = 1.2f; // size of its look with super wing 31, and without
    public float s13k4ch = 0.5f;                 // the chance of a chain
    public int s13k4mj = 2;                      // its jumps
    public float s13k4cldm = 0.25f;              // its share of the blade's damage

    // Ship 14: factors on its base damage
    public float s14main = 1.5f, s14mainB = 2.5f, s14side = 1, s14sideB = 1.5f; // main gun, on bosses, side guns, on bosses
    public float s14mssl = 0.15f, s14evo = 1.3f; // missiles and beak, all of it while evolved
    public float s14critC = 0.1f, s14critD = 10; // chance of a critical hit of the side guns, and its factor
    public float s14bombD = 5, s14bombBP, s14bombBM = 1.5f, s14bombRad = 2.5f; // dragon bomb: damage, share of a boss's health, on bosses, radius
    public float s14ch10th = 0.002f, s14chSlas = 0.08f; // charge of the main gun in a tenth of a second behind the shield, and by a hit
    public float s14spShCha = 0.66f;             // the chance that a shield sets off a slash
    public float s14k3dur = 6, s14k3int = 1, s14k3spd = 5; // fear: seconds, seconds until the ship turns, its speed
    public float s14k4eB = 1, s14k4eC = 1;       // electric storm: beams, chains

    // Ship 15: factors on its base damage
    public float s15EvoM = 1.3f, s15LaserM = 5, s15ExpM = 20, s15SatM = 0.5f, s15k2BADM = 1.5f;
    public float[] s15ADM = [1, 1.05f, 1.15f];   // by how much it flies by itself
    // its black hole
    public float s15ExpB = 2.5f, s15ExpR = 5;    // explosion on bosses, radius
    public int s15ExCB = 1, s15ShDN;             // above 0: it has a collider, it shows its damage
    public float s15PulR = 4, s15PulRE3M = 1.25f, s15PulS = 2, s15PulSE2M = 1.5f; // pull: radius, at evolve level 3, speed, from level 2
    public float s15ExpD = 7, s15BlBu = 2.5f, s15BhDS = 3; // distance from the ship, radius that stops bullets, speed of dragging
    public int s15BhDu = 5, s15BhTu = 3;         // seconds, releases with a hint
    public float s15ALBO = 3, s15ALBEH = 10000;  // by itself: where without a target, for how much health
    public int s15ALBE = 6;                      // and for how many enemies
    public float s15BhVDR = 2.5f, s15BhVDD = 5, s15BhVDDM = 0.57f, s15BhVDT = 0.2f, s15BhVDBoM = 10; // costume 11: radius, damage, factor, seconds between, on bosses
    // its satellites
    public float s15SatSpGa = 2, s15SatSGap = 0.1f, s15SatSDur = 0.4f; // seconds between calls, between their shots, of a volley
    public int s15SatBNum = 4;                   // weapon levels for one more bullet
    public float s15SatBSpd = 20, s15SatBHSp = 1000; // speed of the bullets, degrees a second
    public float s15ReSat = 0.65f;               // the chance that an evolve does not bring them all back
    // its controls
    public float s15SMoDur = 3, s15DTT = 0.3f, s15LOD = 1, s15LOR = 0.6f; // slow motion, double tap, lock-on: seconds and radius

    // Costumes
    public float co7gc = 0.15f, co7sc = 0.2f;    // costume 7: the chance of a gift enemy in each wave, and of a rare gift
    public int co7gl = 4;                        // such enemies in a battle, at most
    public float co8rpr = 0.5f;                  // costume 8: how much it resists goo and poison

    // Ships on trial
    public int tryMax = 1, tryMaxBG;             // above 0 they have all upgrades, and the best gear
    public int tryDie;                           // 0: they come back after each death

    public int[] costCrystal = [500, 800, 1200, 1600, 2000], costPiece = [50, 65, 80, 100, 120]; // of ships 11 to 15
    public float[] cpnd = [20];                  // seconds that a companion stays

    static float[] Ones() => [.. Enumerable.Repeat(1f, Ships)];
}

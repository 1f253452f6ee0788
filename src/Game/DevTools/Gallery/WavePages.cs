/*
 * Lays out the rocks of the waves on a starry page and keeps setting off effects among them.
 * Quarry does the work when it begins, since it takes rocks, bursts and rockets from the pool.
 */
namespace Torvane;

/// <summary>The gallery's pages on what comes in waves.</summary>
static class WavePages
{
    [GalleryPage("Enemies/Rocks")]
    static SceneObject Rocks()
    {
        var page = new SceneObject("Rocks") { new StarBackground(), new Quarry() };
        return page;
    }

    /// <summary>Every look, and what is left of it.</summary>
    sealed class Quarry : Component
    {
        protected override void OnBegin()
        {
            GameManager.state = GameManager.State.StartGame;
            // Each type gets a row of three, 1.9 below the last: type 1 at height 4.3, type 2 at
            // 2.4 and type 3 at 0.5.
            for (var type = 1; type <= 3; type++)
                for (var x = -1; x <= 1; x++)
                    Bring(type, new(x * 2.2f, 6.2f - type * 1.9f), false, false);
            // Below them stand the iron rock and the exploding one, with the burst between them.
            Bring(3, new(-1.7f, -2), true, false);
            Bring(3, new(1.7f, -2), false, true);
            Every(1, 1.5f, () => PoolUtils.Spawn("ExStone", new(0, -2)));
            Every(0.5f, 3, () =>
            {
                var rocket = PoolUtils.Spawn<BombLaser>("BombLaser", new(3.1f, -5));
                rocket.timeDelayStart = 0;
                rocket.StartBomb();
            });
        }

        static void Bring(int type, Vector2 at, bool isIron, bool isExplose) =>
            PoolUtils.Spawn<Stone>("Rock", at).SetInfo(type, 10, 0, true, 0, 10, isIron, isExplose);
    }
}

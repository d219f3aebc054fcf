/*
 * Builds a test map with an `AStarController` and three kinds of things that use it: a cat that
 * asks it for ways, a wisp that asks it for refuges and blocks the cell it rests in, and tufts
 * that live as tiles in its grass map. The things are made along with the map, the grid only after
 * it, so they reach it through a `Func` when they update. `build` offers their state to `RunState`
 * for whoever watches the scene.
 */
using app.debug;

namespace app;

/// <summary>
/// A map with a grid of its own, for those who work on ways: a cat comes to the hero round walls, pits and water, a wisp keeps away from him, and his blows
/// cut the grass.
/// </summary>
public static class WaysScene
{
    static readonly string[] map =
    [
        "##########################",
        "##########################",
        "####..................####",
        "###...........w........###",
        "###...#####....ggg.....###",
        "###...#.k.#....ggg.....###",
        "###...#...#............###",
        "###...##.##..@...oo....###",
        "###..............oo....###",
        "###.....===............###",
        "###.....===............###",
        "####..................####",
        "##########################",
        "##########################",
    ];

    public static SceneObject build()
    {
        // Declared ahead because the factories capture them. `grid` is still null while the
        // factories run, so `Grid` must not be called before `build` has assigned it.
        AStarController? grid = null;
        Follower? follower = null;
        Wisp? wisp = null;
        var tufts = new List<Tuft>();
        var scene = PlayScenes.handMade("Ways", GameMode.Default, BiomeId.Forest, map, new()
        {
            ['k'] = () =>
            {
                var cat = StandingThings.moving("Cat", ScenerySprites.cat, 26);
                follower = cat.Add(new Follower { Grid = () => grid! });
                return cat;
            },
            ['w'] = () =>
            {
                var flame = StandingThings.moving("Wisp", EffectSprites.blueFlame, 20);
                wisp = flame.Add(new Wisp { Grid = () => grid! });
                return flame;
            },
            ['g'] = () =>
            {
                var tuft = StandingThings.plant(RegionSprites.grasses(Assets.Get(RegionSprites.grassland))[0], false);
                tufts.Add(tuft.Add(new Tuft { Grid = () => grid! }));
                return tuft;
            },
        });
        var field = scene.Find("Field")!;
        // Needs the finished field for its base map. The grass map starts empty, and the tufts
        // enter their own tiles.
        grid = new SceneObject("Grid", scene).Add(new AStarController
        {
            BaseMap = field.GetBelow<Tilemap>(true), CharacterMap = new SceneObject("Grass", scene).Add<Tilemap>(), characterGrid = field, DebugDraw = true,
        });
        // Destroyed tufts stay in the list; `Exists` keeps them out of the number.
        RunState.offer("grass", () => tufts.Count(static tuft => tuft.Exists()));
        RunState.offer("catIsNear", () => follower.Exists() && follower.isThere);
        RunState.offer("wispFlights", () => wisp?.flights);
        RunState.offer("wispIsAtWall", () => wisp.Exists() && wisp.isAtWall);
        return scene;
    }

    /// <summary>Asks for the way anew at each cell, as the hero doesn't wait.</summary>
    sealed class Follower : Component
    {
        const float Pace = 1.5f, Beside = 40;

        readonly List<Vector3> way = [];
        /// <summary>
        /// The cell he is walking to; null means that a new way has to be asked for.
        /// </summary>
        Vector3? next;

        public required Func<AStarController> Grid { get; init; }

        public bool isThere => GameManager.Instance?.primaryPlayer is { } hero && VectorMath.distance2D(hero.position, Object.Position) <= Beside;

        protected override void OnUpdate()
        {
            if (isThere || GameManager.Instance?.primaryPlayer is not { } hero) return;
            // A way is sought just when the last cell is reached and the hero's own cell is free.
            // The second entry is taken if there is one, else the first: five cells give index 1,
            // one cell gives index 0. `find` must not report success with an empty list.
            if (next == null && Grid().getColliderType2(hero.position) == GridColliderKind.None && Grid().find(Object.Position, hero.position, way))
                next = way[Math.Min(1, way.Count - 1)];
            if (next is not { } cell) return;
            // Within one step counts as arrived; without this he would step over the cell and
            // back. The next update then asks anew.
            if (VectorMath.distance2D(cell, Object.Position) <= Pace) next = null;
            else Object.Position += VectorMath.toward(Object.Position, cell) * Pace;
        }
    }

    /// <summary>Flies as far as it can in a straight line when the hero comes near. Nobody's way leads through the cell in which it rests.</summary>
    sealed class Wisp : Component
    {
        const float Pace = 3, Shy = 70;
        const int Furthest = 9;

        /// <summary>
        /// The cell of this point is where it rests or is flying to.
        /// </summary>
        Vector3 goal;

        public required Func<AStarController> Grid { get; init; }
        public int flights { get; private set; }

        public bool isAtWall
        {
            get
            {
                var (x, y) = Grid().getBaseTilePosition(Object.Position);
                return Grid().getDirectionBit(x, y) != 0;
            }
        }

        /// <summary>
        /// Makes the first update find it at its goal already, so it begins at rest.
        /// </summary>
        protected override void OnStart() => goal = Object.Position;

        protected override void OnUpdate()
        {
            var grid = Grid();
            var (x, y) = grid.getBaseTilePosition(goal);
            // `isInner` wants the cell counted from the grid's lower bounds: with `xMin` = -5, x =
            // -2 becomes 3. Until the wisp is inside that cell it flies on and looks at nothing
            // else.
            if (!grid.isInner(x - grid.xMin, y - grid.yMin, Object.Position))
            {
                Object.Position += VectorMath.toward(Object.Position, goal) * Pace;
                return;
            }
            grid.setPath(goal, PathCellKind.Wall);
            if (GameManager.Instance?.primaryPlayer is not { } hero || VectorMath.distance2D(hero.position, Object.Position) > Shy) return;
            var way = Object.Position - hero.position;
            // The two sides that lead away from the hero. A difference of 0 falls to Left or Down,
            // so with the hero straight below it gets Left and Up.
            var sides = (way.X > 0 ? SafeDirection.Right : SafeDirection.Left) | (way.Y > 0 ? SafeDirection.Up : SafeDirection.Down);
            // `findSafePos` writes to `goal`, so the old cell is kept here to be freed below.
            var rest = goal;
            if (!grid.findSafePos(goal, sides, ref goal, Furthest)) return; // it is cornered
            // Frees the cell just left; the new one is blocked upon arrival. Omitting this would
            // leave a wall behind at each stop.
            grid.setPath(rest, PathCellKind.None);
            flights++;
        }
    }

    /// <summary>Grows where the map of the grass says so, until a blow has cut it there.</summary>
    [Runs(Phase.Effects)]
    sealed class Tuft : Component
    {
        (int x, int y) cell;

        public required Func<AStarController> Grid { get; init; }

        protected override void OnUpdate()
        {
            var grid = Grid();
            if (!grid.initialized) return;
            // (0, 0) means not planted yet, so planting is done once the grid is ready. The grass
            // map counts in cells of its own, hence the conversion from the base cell.
            if (cell == default)
            {
                var (x, y) = grid.getBaseTilePosition(Object.Position);
                cell = AStarController.base2character(x, y);
                grid.CharacterMap!.setTile(cell.x, cell.y, new CustomTile { GrassIndex = 0 });
            }
            // Blows are put to the grid as a whole, not to this cell, so one tuft's pass can cut
            // another's tile.
            if (GameManager.Instance?.primaryPlayer?.cachedCollisionController is { } blows)
                foreach (var blow in blows.requestedAttacks) grid.reaping(blows.getAttackCapsule(blow));
            // The missing tile is how the tuft learns that it was cut, whoever's pass took it.
            if (grid.CharacterMap!.getTile(cell.x, cell.y) == null) Object.Destroy();
        }
    }
}

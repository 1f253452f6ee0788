using static Torvane.PvPSyncDataCode;

namespace Torvane;

/// <summary>A duel at once, for who looks closer: <c>./play --scene Duel --bot</c>. The rival keeps a steady pace, and attacks now and then.</summary>
static class DuelRange
{
    const int Filter = 69;

    [Scene("Duel")]
    static IEnumerable<SceneObject> Build() => [new("Duel") { new Room() }];

    /// <summary>A waiting room without a picture.</summary>
    sealed class Room : PvPRoomBehaviour
    {
        static PvPGameFlowHandler Flow => PvPGameFlowHandler.Instance;

        public override PvPPlayerData InitLocalPlayerData() => RoomManager.CreatePlayerData(2, false, true);

        public override string CreateLevelData()
        {
            PvPLevelGenerator.Instance.CreateLevelData(RoomManager.CalcCPRange());
            return PvPLevelGenerator.Instance.ToJsonString();
        }

        public override void OnGameFlowEvent(PvPGameFlowEvent eventType)
        {
            if (eventType == PvPGameFlowEvent.LoadingWaitingRoom)
                After(0, static () => Flow.FireGameEvent(LoadRoomCompleted));
            else if (eventType == PvPGameFlowEvent.StartLoadingGameScene)
                Scenes.Load("MultiPlayerGame");
        }

        protected override void OnBegin()
        {
            PvPPhotonEventHandler.Service ??= LocalWorld.Rooms.Connect;
            new SceneObject("Rival") { new Rival() }.Place().Keep();
            Flow.SetPhotoEventCallback(PVPMode.PVPSingle);
            var config = PvPGameConfig.CreateGameConfig(2, 0, BetType.Gold, "", PVPType.PvP1vs1, 1);
            config.roomFilters = [Filter];
            Flow.QuickPlay(config);
        }
    }

    sealed class Rival : Component
    {
        const int PerWave = 14, PerAttack = 22, AttackLasts = 8, PerLife = 70;

        static readonly int[] wings = [14, 8, 18, 16];

        readonly RoomGuest guest = new(static tell => PvPPhotonEventHandler.Service(tell), static () => Time.Real, new()
        {
            id = "rival", name = "Nea Gheorghe", countryCode = "RO", avaOff = 8, cp = ItemManager.combatPower, ownedShip = 7, shipSkill = 1, life = 3, userLv = 20, evolveLevel = 1,
        });

        float second;
        int seconds;

        protected override void OnBegin() => After(1, () => guest.JoinRandom(Filter, 2));

        protected override void OnFrame()
        {
            guest.Step();
            if (GameManager.Instance is not PvPGameManager battle)
                return;
            if (!battle.isGameStarted)
            {
                if (guest.Link.Me is { } me && me.Get<int>(PvPConst.KEY_LOAD_COMPLETED) == 0)
                    guest.Load();
                return;
            }
            if ((second += Time.Delta) < 1)
                return;
            second--;
            seconds++;
            var record = guest.Record;
            (record.wave, record.waveTime, record.matchTime) = (seconds / PerWave + 1, seconds % PerWave, seconds);
            record.life = Math.Max(1, 3 - seconds / PerLife);
            (record.isSuperWingPVP, record.wingPvP) = (seconds % PerAttack < AttackLasts && seconds > PerAttack, wings[seconds / PerAttack % wings.Length]);
            record.chatCode = seconds % 30 == 12 ? 1 + seconds / 30 % 5 : seconds % 30 == 14 ? -1 : record.chatCode;
            guest.Publish();
        }
    }
}

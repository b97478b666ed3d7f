namespace Game.Tests.Server;

public sealed class AddressTests : RequestTest
{
    /// <summary>
    /// Where the server has always got each action: the folder or the whole address, the service, and its methods. A file is named like its
    /// method in lower case, or as stands behind the "=".
    /// </summary>
    private const string Known = """
        gateway.php AchieveService getAchieve getAchieveReward
        api/watchAd/ AdServingService claimSacrificeCount=claimSacrificeCount claimWeekCardReward=claimWeekCardReward
        api/watchAd/ AdServingService getWatchAdInfo=getWatchAdInfo watchAd=watchAd watchAdAddSacrifice=watchAdSacrifice
        gateway.php AntiCheatService handleAnticheat
        api/arena/ ArenaService battle battleTournamentArena=battle clearCountTime editRoundParty editRoundPartyArchive enrollParty
        api/arena/ ArenaService enterSmallArena=enter enterTournamentArena getBigArena getRankList getRoundParty getRoundPartyArchives
        api/arena/ ArenaService getSpecialRankList getTournamentArena refreshGlobalArena refreshSmallArena=refresh useItem
        gateway.php ArenaService getAllGolbalArena getGlobalArenaRankList
        api/auction/ AuctionService bid claimReward getAuction getAuctionCard getHistory getRewards
        api/avatar/ AvatarService getAvatarInfo=getavatar setAvatarCard=setavatar
        gateway.php BIService battleRetreat battleSkip battleStart chat custom fte loadingComplete otaComplete
        api/carddecomposition/ CardDecompositionService extraction getUserCard sacrifice
        gateway.php CardsBingoService capture claimReward getCaptureInfo getCards getRewardInfo
        /api/card/ CardService getCardHandbook=gethandbook getCardHandbookReward=gethandbookreward
        api/card/ CardService enhanceCard enterFuseCards=enterFuseCards evolve fuseCards=fuseCards getCards getCardsEnhance=getcardenhance
        api/card/ CardService getFuseCard=getFuseCard getZodiac getZodiacStar sellCards setDeck
        gateway.php CardService addNewDeckArchivesSlots autoEvolve getCardDetail speedUpCard toogleCardLockState
        api/castle/ CastleService castleBattle0 castleBattle1 castleBattle2 claim declareWar encounterBattle encounterRetreat enter garrison
        api/castle/ CastleService getCastles getCastleStatus move saveDest upgrade viewBoss
        gateway.php CastleService getRankList
        api/cityevent/ CityEventService enter getAreas getBossList getRankList getRankRewards move
        gateway.php CityEventService enterSweepingInfo getSweepingInfo getSweepingRewards startSweeping stopSweeping
        gateway.php DailyChestService claim getInfo refresh
        api/daily/ DailyService claim getinfo refresh
        gateway.php DonateCardsService claim donate getCardInfo getCards getRepairInfo refund repair start
        api/donate/ DonateService doDonate getOneUpgrade getUpgrades
        api/dragon/ DragonService battle enter
        api/duel/ DuelService betting=notstartgame challenge completeGame=notstartgame duelList getDuelList getUserHonor getUserNew=notstartgame
        api/duel/ DuelService getUserRanking=getuserhonor myBetting myGame myWarReport notStartGame toFight warReport
        api/equipment/ EquipmentService decomposeEquip=decomposeEquip getEquips=getEquips resolveEquip=resolveEquip
        api/equipment/ EquipmentService strengthenEquip=strengthenEquip upgradeEquip=upgradeEquip upPartyEquip=upPartyEquip
        gateway.php FestivalGameService getGameInfo playGame refreshGame
        api/flag/ FlagService setFlag
        api/foil/ FoilService foil
        api/forest/ ForestCollectService battle=forestCollect claimReward=forestCollect editParty=forestCollect enterBattle=forestCollect
        api/forest/ ForestCollectService getcollectInfo=forestCollect getForestCards=forestCollect setCollectInfo=forestCollect
        api/forest/ ForestCollectService spendGemTimes=forestCollect
        api/friend/ FriendService collectReward confirmCode getInviteReward
        api/gacha/ GachaService doBoxGacha=dogacha doGacha doVipGachaRetry=dogacha doVipSummon enterVipSummon getBoxGachaReward=getgacha getGacha
        api/gacha/ GachaService getGachaEvent getTargetGacha=dogacha resetBoxGacha=dogacha vipExchange vipSummonHistory
        api/game/ GameService clientError getEventCenterInfo getInterstitialAd getOnlineServer getTrigger=gettriggerinfo
        api/game/ GameService recordBiTrigger=gettriggerinfo redeem trackInterstitialAdClick updateKeyList updateSeed upgrade
        api/user/ GameService getReward=getloginreward
        gateway.php GameService checkPassRet drawMonthCardDailyGift drawNewPlayerDailyReward getChatServerInfo getLoginRewards
        gateway.php GameService getSignupZenfoldRewards getTime getUrl getVIPPacks vipBuyVip vipDrawMonthlyGift vipDrawWeeklyGift vipGiftInfo
        gateway.php GameService vipIntroInfo
        gateway.php GiftBoxService getGifts receiveAllGifts receiveGift
        api/gradearena/ GradeArenaService battle editParty enroll enter getParty getRankList quit
        gateway.php GuessCardsService claim enter
        api/guildbase/ GuildBaseService getBuildInfo getGuildBaseInfo getGuildMembers getWarBuildInfo getWarGuildBaseInfo playerIntoBuild saveBase
        api/guild/ GuildService battle collectChest createGuild demote disband editAnnouncement editCrest editDesc getChests getGuild getGuildBoss
        api/guild/ GuildService getguildwarreward getGVGResult getGVGTimeinfo getMembers getMembersFromUid=getmembers invite join kick leave
        api/guild/ GuildService lookupGuild memberPK promote request roll saveOption selectGVGTime setFlag undisband unleashBoss viewBoss
        api/guild/ GuildService viewResult
        gateway.php GuildService getMyMaterials
        api/gvg/ GVGService battle battleBuild getVSInfo=vs useHealthPack
        gateway.php GVGService attendGVG delMyMember deployBuildingParty enterBuilding getMyAllMember getMyBuildingInfo getMyDeployedParty
        gateway.php GVGService getSelfDefenceInfo getTarBuildingInfo move
        gateway.php HalloweenEventService claim getAvailable
        api/item/ ItemService buyItem fuseStone=fuseitem getItems sellItem useItem useItemEx=useitem
        gateway.php ItemService getItemConfig getPrivateInventoryEx unLockInventorySlots
        api/leaderboard/ LeaderboardService getdefaultleaderboard getleaderboard setshowmydetails
        api/login/ LoginService getLoginStatus
        api/magicCabin/ MagicCabinService magicCabinInfo=magicCabinInfo magicCabinItem=magicCabinInfo
        api/mail/ MailService attachmentList attachmentReceive attachmentReceiveAll block claimSpecialRewards delMail delNotice getAttachment
        api/mail/ MailService getBlackList getInbox getMail getNotification getSpecialRewards guildGroupMail sendMail unblock
        gateway.php MailService claimSpecialGifts
        api/maze/ MazeService enter getBossList init move refresh
        gateway.php MessageService getMsg
        gateway.php MigrationService apply delete getInfo
        api/minigame/ MiniGameService batchrewards dismissReward getMiniGame keepReward playMiniGame
        api/mysteries/ MysteriesService battle drawAllRewards enter getStatus move openTreasure
        api/pack/ PackService sellCardtoDeck viewSubChest
        gateway.php PackService collectCardtoDeck getCardVault
        api/pay/ PayService payouts verifyReceipt
        api/pirateboat/ PirateboatService buy getPirateInfo=pirate refreshPirateInfo=refresh
        api/pray/ PrayService enter=getpraydata getCards=getpraycards getReward=getReward sendInvite=sendInviteInfo sendPray=sendPrayInfo
        api/pray/ PrayService sendPrayerCard=sendPrayerCard sendStop=sendStopInfo
        api/eventpreviewrewardconfig/ PreviewRewardConfigService getRewardConfig
        api/pve/ PVEService battle getBossList submitPoints
        api/pvpfightingservice/ PvpFightingService acceptInvite cancelInvite editParty enroll getEnrollInfo getParty getRewards invite saveParty
        gateway.php PVPService simulator
        api/quest/ QuestService claimFullReward enter enterAuto getAreas getAutoRewards getMaps move startAuto stopAuto updateAuto
        api/randomarena/ RandomArenaService battle choose editParty enroll enter getCards getRankList=editparty getrewards quit
        api/replay/ ReplayService delete getReplays load rename save
        gateway.php ScratchCardsService claim getInfo refresh scratch scratchAll
        api/slotmachine/ SlotMachineService buyitem=getArticle getArticle=getArticle getLottery=getLottery
        gateway.php SnowFightService attack boughtHP clear enter getRankList next
        api/spendgemsevent/ SpendGemsEventService giveRewards
        gateway.php SubscriptionPackService claim get
        api/third/ ThirdPartService completeQuest getQuestToken
        api/tower/ TowerService battle claim enter exitFloor getTower getVSInfo=vs interact
        api/turntable/ TurntableService getWorldGems=turntable turntableInfo=turntable
        api/userclass/ UserClassService getClassInfo=getClassInfo getCurrentClass=getCurrentClass setCurrentClass=setCurrentClass
        api/userclass/ UserClassService switchToClass=switchToClass upgradeClassTalent=upgradeClassTalent upgradeCombatTalent=upgradeCombatTalent
        api/userclass/ UserClassService upgradeSharedTalent=upgradeSharedTalent
        api/user/ UserService allocatePoints askTransData2NewWorld changeLoginServer changeName completeFTE getNewOfferInfo=getofferinfo
        api/user/ UserService getOtherInfo loadInfo reAllocatePoints signin signupZenfold subSurvey
        gateway.php UserService getOpenIdInfo loginZenfold resetAccountPassword signupOpenId
        api/vs/ VSService getVSInfo
        api/warningconfirm/ WarningConfirmService confirmWarning
        api/worldboss/ WorldBossService battle challengeAbyssBoss claimAllRewards claimReward enter getAbyssBossList getAreas getBosses getLog
        api/worldboss/ WorldBossService getLogs getRankList getRewards move release search
        """;

    private readonly ScriptedServer server = new() { AlwaysAnswers = """{"success":true}""" };

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    [Fact]
    public void EachActionGoesWhereTheServerExpectsIt()
    {
        var wrong = new List<string>();
        foreach (string[] line in Known.ReplaceLineEndings("\n").Split('\n').Select(line => line.Split(' ')))
        {
            foreach (string[] method in line[2..].Select(method => method.Split('=')))
            {
                string address = line[0].EndsWith('/') ? $"{line[0]}{method.ElementAtOrDefault(1) ?? method[0].ToLowerInvariant()}.php" : line[0];
                Proxy.Ask<BaseVO>($"{line[1]}.{method[0]}", [], inBackground: true);
                if (server.Last.Url != "https://game.test/" + address)
                    wrong.Add($"{server.Last.Action}: {server.Last.Url}");
            }
        }

        Assert.Empty(wrong);
    }
}

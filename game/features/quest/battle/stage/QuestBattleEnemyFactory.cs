/*
 * Builds a shadow's figure in a coroutine: it loads the template, copies it under the parent, sets
 * it up, starts the idle motion, sizes it and hangs its effects on its bones. CreateEnemy returns
 * at once, so the figure may be used only from finishCallback. Waits for loading have a time
 * limit, and the routine goes on when it runs out.
 */
using System.Collections;
using System.Numerics;
using Duzoru.AssetBundle;
using Duzoru.AssetBundle.Enemy;
using Duzoru.Config.Battle;
using Duzoru.Config.QuestBattle;
using Duzoru.Data.QuestBattle;
using Duzoru.Util;
using Duzoru.View.QuestBattle;
using Engine;
using LumoCommon;

namespace Duzoru.Manager.QuestBattle;

/// <summary>Makes the figure of a shadow. It always answers: with a stand-in when the figure's bundle didn't come.</summary>
public sealed class QuestBattleEnemyFactory : SceneSingleton<QuestBattleEnemyFactory>
{
    public const string CreateObjectName = "SkeletonCharacter";

    public void CreateEnemy(string assetBundleName, string resourcename, int enemyKind, int attributeNum, int enemySize,
        Node parent, Vector3 position, IEnumerable<AnimationStateEffectData> effectList, Action<Node> finishCallback)
    {
        Log.Debug($"Create enemy {resourcename} at {position}");
        Run(RoutineCreateEnemy());

        IEnumerator RoutineCreateEnemy()
        {
            Node? template = null;
            var name = BattleConfig.EnemyFileNameFormat.Filled(enemyKind);
            // When time runs out, template is still null and the placeholder steps in below.
            yield return InTime(LoadTemplateAsset(assetBundleName, name, found => template = found));
            // Catches both a missing node and one without a SkeletonEnemy, which the steps below
            // can't do without. The placeholder must therefore carry one too.
            if (template?.Get<SkeletonEnemy>() == null)
            {
                Log.Warning($"{assetBundleName} has no figure {name}");
                template = QuestBattleResourceManager.Instance!.EnemyPlaceholder;
            }

            var body = template.Copy(parent);
            body.Name = CreateObjectName;
            body.Position = Vector3.Zero;
            // Nothing of the figure shows at scale zero while the setup is awaited.
            body.Scale = Vector3.Zero;
            body.SetLayerBelow(Layers.Index(SkeletonEnemy.LayerName));
            var shadow = body.Get<SkeletonEnemy>()!;
            var attribute = (BattleConfig.AttributeType)attributeNum;
            yield return Together.AwaitAtMost(Pictures.Patience,
                done => shadow.Setup(assetBundleName, resourcename, enemyKind, attribute, done));

            shadow.PlayAnimation(EnemyAnimationType.Idle, isLoop: true);
            shadow.SetSize(BattleConfig.EnemyRatio(BattleConfig.EnemySizeRatio, enemyKind, enemySize));
            // One after another, each with its own limit. With three effects the callback can come
            // after five patiences: template, setup and three effects.
            foreach (var effect in effectList) yield return InTime(shadow.LoadOnBone(effect.effectName, effect.boneName));
            finishCallback(body);
        }

        // Turns a routine into something with a done callback, which is the form AwaitAtMost
        // takes.
        IEnumerator InTime(IEnumerator load) => Together.AwaitAtMost(Pictures.Patience, done => Run(load.Then(done)));
    }

    public IEnumerator LoadTemplateAsset(string assetBundleName, string fileName, Action<Node?> callback) =>
        EnemySkeletonAssetLoader.Instance.LoadEnemyPrefabByResourceName(assetBundleName, fileName, callback);

    public void RemoveEnemy(Node enemy) => enemy.Destroy();
}
